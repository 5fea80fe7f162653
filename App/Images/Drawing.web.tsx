import { useMemo } from 'react';
import type { DrawingProps } from './Drawing';

/** A browser draws SVG by itself. */
export function Drawing({ width, height, shapes, fit, color }: DrawingProps) {
  // React puts the shapes in anew for another record, and a press on the old ones would be lost.
  const inside = useMemo(() => ({ __html: shapes }), [shapes]);
  return (
    <svg
      aria-hidden
      viewBox={`0 0 ${width} ${height}`}
      width="100%"
      height="100%"
      preserveAspectRatio={fit}
      style={{ color: String(color), display: 'block' }}
      // biome-ignore lint/security/noDangerouslySetInnerHtml: the shapes are the app's own constants
      dangerouslySetInnerHTML={inside}
    />
  );
}
