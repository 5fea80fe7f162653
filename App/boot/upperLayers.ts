type UpperLayers = typeof import('@/assembly/upperLayers');

let layers: UpperLayers | undefined;

export const provideUpperLayers = (next: UpperLayers) => {
  layers = next;
};

/** What lower layers need of the upper ones; nothing before the start. Call it when needed, never while a module loads. */
export const getUpperLayers = () => layers;
