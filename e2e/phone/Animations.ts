/*
 * Animated values are kept here as a graph of nodes, which the app builds and starts through the
 * module's calls. Nothing is updated frame by frame: a position is worked out from the clock
 * whenever somebody asks for it. A run with an end sets a timer, and when that fires the final
 * value is stored and the app is told.
 */
import type { Clock } from './Clock';
import type { Props } from './View';

type Config = Props;

interface Run {
  id: number;
  nodeTag: number;
  startedAt: number;
  from: number;
  to: number;
  /** What part of the way is done at each sixtieth of a second. */
  frames: number[];
  isEndless: boolean;
  onEnd(result: { finished: boolean; value: number }): void;
}

const FRAME_MS = 1000 / 60;

/** The values that the phone itself moves, so that the app knows of them only when they have arrived. */
export class Animations {
  private nodes = new Map<number, Config>();
  private parents = new Map<number, number>();
  private values = new Map<number, number>();
  private runs = new Map<number, Run>();
  private views = new Map<number, number>();

  constructor(private readonly clock: Clock) {}

  /**
   * Endless runs are left out, since whoever waited for them would wait forever.
   */
  get areUnderWay() {
    return [...this.runs.values()].some(({ isEndless }) => !isEndless);
  }

  /** What has the phone moved or faded in this view? */
  styleOf(viewTag: number): Props | undefined {
    // The way leads from the view to its props node, on to the style node, and from there to one
    // node per style name. A view without a node has nothing to add.
    const propsTag = this.views.get(viewTag);
    if (!propsTag) return undefined;
    const { props }: Config = this.nodes.get(propsTag) ?? {};
    const { style = {} }: Config = this.nodes.get(props?.style) ?? {};
    return Object.fromEntries(
      Object.entries<number>(style).map(([name, tag]) => {
        const { transforms }: Config = this.nodes.get(tag) ?? {};
        return [name, transforms ? transforms.map(this.readTransform) : this.valueOf(tag)];
      }),
    );
  }

  /**
   * A fixed part of a transform carries its value, a moving one the tag of a node. A fixed 0 is
   * kept.
   */
  private readTransform = ({ property, nodeTag, value }: Props) => ({ [property]: value ?? this.valueOf(nodeTag) });

  private valueOf(tag: number): number {
    const { type, inputRange, outputRange }: Config = this.nodes.get(tag) ?? {};
    // An interpolation has no value of its own. It asks its parent, which may be another
    // interpolation, until a plain value is reached.
    if (type === 'interpolation') return interpolate(this.valueOf(this.parents.get(tag) ?? 0), inputRange, outputRange);
    const run = [...this.runs.values()].find(({ nodeTag }) => nodeTag === tag);
    if (!run) return this.values.get(tag) ?? 0;
    // After 40 ms the frame is 2. If frames[2] is 0.1, a run from 0 to 200 stands at 20. Past the
    // last frame the part is 1, which is the goal.
    const frame = Math.floor((this.clock.now - run.startedAt) / FRAME_MS);
    return run.from + (run.frames[frame] ?? 1) * (run.to - run.from);
  }

  private end(id: number, finished: boolean) {
    const run = this.runs.get(id);
    // The timer of a stopped run still fires later. It finds no run then, so the app isn't told
    // twice.
    if (!run) return;
    // Read while the run is still listed, as without it the value from before the run would come
    // back.
    const value = finished ? run.to : this.valueOf(run.nodeTag);
    this.runs.delete(id);
    this.values.set(run.nodeTag, value);
    // Called last, so an animation that the app starts in reply begins at the stored value.
    run.onEnd({ finished, value });
  }

  readonly module = {
    createAnimatedNode: (tag: number, config: Config) => {
      this.nodes.set(tag, config);
      if (config.type === 'value') this.values.set(tag, config.value);
    },
    dropAnimatedNode: (tag: number) => void this.nodes.delete(tag),
    connectAnimatedNodes: (parent: number, child: number) => void this.parents.set(child, parent),
    connectAnimatedNodeToView: (node: number, view: number) => void this.views.set(view, node),
    disconnectAnimatedNodeFromView: (_node: number, view: number) => void this.views.delete(view),
    setAnimatedNodeValue: (tag: number, value: number) => void this.values.set(tag, value),
    getValue: (tag: number, done: (value: number) => void) => done(this.valueOf(tag)),
    startAnimatingNode: (id: number, nodeTag: number, config: Config, onEnd: Run['onEnd']) => {
      const { frames = [0], toValue, iterations } = config;
      const from = this.valueOf(nodeTag);
      const isEndless = iterations === -1;
      this.runs.set(id, { id, nodeTag, startedAt: this.clock.now, from, to: toValue, frames, isEndless, onEnd });
      // Thirty frames take 500 ms. An endless run gets no timer and goes on until it is stopped.
      if (!isEndless) this.clock.set(() => this.end(id, true), frames.length * FRAME_MS);
    },
    stopAnimation: (id: number) => this.end(id, false),
  };
}

/**
 * Finds the pair of points around the value and goes the same part of the way between their
 * outputs. With inputs 0, 1, 3 and outputs 0, 10, 50, a value of 2 lies halfway in the second
 * stretch and gives 30. The index is at least 1, so there is a point before it.
 */
const interpolate = (value: number, inputs: number[], outputs: number[]) => {
  const next = Math.min(
    inputs.length - 1,
    Math.max(
      1,
      inputs.findIndex((input) => input >= value),
    ),
  );
  const part = (value - inputs[next - 1]) / (inputs[next] - inputs[next - 1]);
  return outputs[next - 1] + part * (outputs[next] - outputs[next - 1]);
};
