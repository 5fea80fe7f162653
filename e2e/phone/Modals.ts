import type { Clock } from './Clock';
import { describe } from './find';
import type { Surface } from './Surface';
import { isModal, type View } from './View';

const MOVE_MS = 300;

/**
 * Windows that React opens over its own. An iPhone presents one at a time from the same place: it refuses the second for
 * good, also while the first one is on its way out.
 */
export class Modals {
  readonly shown: View[] = [];
  private presenters = new Map<View, View | undefined>();
  private refused = new Set<View>();
  private movesUntil = 0;

  constructor(
    private readonly surface: Surface,
    private readonly clock: Clock,
    private readonly isAndroid: boolean,
    private readonly complain: (text: string) => void,
  ) {}

  /** Opens and closes what React has come to want. */
  update() {
    const wanted = [...this.surface.views.values()].filter((view) => isModal(view) && view.props.visible !== false);
    for (const view of [...this.shown]) if (!wanted.includes(view)) this.dismiss(view);
    for (const view of wanted) if (!this.presenters.has(view) && !this.refused.has(view)) this.present(view);
  }

  /** Nothing can be touched meanwhile. */
  get isMoving() {
    return this.clock.now < this.movesUntil;
  }

  private move({ props }: View, onEnd: () => void) {
    const duration = (props.animationType ?? 'none') === 'none' ? 0 : MOVE_MS;
    this.movesUntil = this.clock.now + duration;
    this.surface.revision += 1;
    this.clock.set(() => {
      this.surface.revision += 1;
      onEnd();
    }, duration);
  }

  private present(view: View) {
    const presenter = presenterOf(view);
    const other = [...this.presenters].find(([, from]) => from === presenter)?.[0];
    if (other && !this.isAndroid) {
      this.refused.add(view);
      return this.complain(`The Modal ${describe(view)} never shows: ${describe(other)} is still open`);
    }
    this.presenters.set(view, presenter);
    this.shown.push(view);
    this.move(view, () => this.surface.tell(view, 'topShow'));
  }

  private dismiss(view: View) {
    this.shown.splice(this.shown.indexOf(view), 1);
    this.move(view, () => {
      this.presenters.delete(view);
      this.surface.tell(view, 'topDismiss');
    });
  }
}

const presenterOf = ({ parent }: View): View | undefined => (!parent || isModal(parent) ? parent : presenterOf(parent));
