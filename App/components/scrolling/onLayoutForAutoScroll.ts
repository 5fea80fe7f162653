/** For views that a form scrolls to: Android drops a view from the layout when nobody asks where it is. */
export const onLayoutForAutoScroll = () => {};
