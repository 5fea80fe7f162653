/*
 * Hooks into the surface's onSettled, runs the handler that was there before, and passes on the
 * name of each alert whose tag is new.
 */
import { byRole, nameOf } from '../phone/find';
import type { Phone } from '../phone/Phone';

/** Tells each toast once, until the app starts anew. */
export const hearToasts = (phone: Phone, hear: (text: string) => void) => {
  const heard = new Set<number>();
  const { surface } = phone;
  const { onSettled } = surface;
  surface.onSettled = () => {
    onSettled();
    for (const toast of byRole('alert')(phone.windows)) {
      if (!heard.has(toast.tag)) hear(nameOf(toast));
      heard.add(toast.tag);
    }
  };
};
