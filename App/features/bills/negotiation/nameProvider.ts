/** For sentences like "your … bill". */
export const nameProvider = (name?: string | null) => ({ provider: name || "provider's" });
