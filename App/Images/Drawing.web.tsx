import type { DrawingProps } from './Drawing';

/** A browser draws SVG by itself. */
export function Drawing({ width, height, shapes, fit, color }: DrawingProps) {
  return (
    <svg
      aria-hidden
      viewBox={`0 0 ${width} ${height}`}
      width="100%"
      height="100%"
      preserveAspectRatio={fit}
      style={{ color: String(color), display: 'block' }}
      // biome-ignore lint/security/noDangerouslySetInnerHtml: the shapes are the app's own constants
      dangerouslySetInnerHTML={{ __html: shapes }}
    />
  );
}
