/** Items in a tile of the cash flow screen. */
export const TILE_LIST_ITEM_LIMIT = 3;
