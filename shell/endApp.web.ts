/** In a browser the app ends by beginning anew. */
export const endApp = () => location.reload();
