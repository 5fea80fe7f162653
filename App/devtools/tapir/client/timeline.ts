import { TapirModule } from 'shell/modules/TapirModule';
import { v4 as uuid } from 'uuid';
import { IS_AVAILABLE } from '../availability';
import { clean, deepClean, isObjectNotFunction } from './clean';
import { type ColorHint, TIMELINE_PRIORITIES } from './constants';
import type { ModuleConfiguration } from './moduleConfiguration';

interface Options {
  colorHint?: ColorHint;
}

let isOn = false;
const getModule = () => (isOn ? TapirModule : undefined);

const toRecord = (value: unknown) => {
  if (value === undefined || value === null) return {};
  return isObjectNotFunction(value) ? deepClean(value) : { value: clean(value) };
};

const createStopwatch = (name: string, priority: number, options: Options) => {
  getModule()?.create(name, options);

  const start = (workName: string) => {
    const workId = uuid();
    getModule()?.start(name, String(clean(workName)), workId, priority);
    return {
      stopwatch: name,
      workName,
      workId,
      stop: (result?: unknown) => getModule()?.stop(name, workId, toRecord(result)),
    };
  };

  return {
    name,
    priority,
    start,
    checkpoint: (workName: string) => start(workName).stop(),
    record: (first: unknown, second: unknown, third: unknown, data?: unknown) =>
      getModule()?.record(name, first, uuid(), second, third, priority, toRecord(data)),
  };
};

type Stopwatch = ReturnType<typeof createStopwatch>;
const stopwatches = new Map<string, Stopwatch>();

/** Measures how long things take. The phone's own part of the tool collects it. */
export const timeline = {
  setConfiguration({ features }: ModuleConfiguration) {
    isOn = !!features.timeline;
  },
  /** One for each name: the first call decides on its priority and colour. */
  stopwatch(name: string, priority: number = TIMELINE_PRIORITIES.DEFAULT, options: Options = {}): Stopwatch {
    const stopwatch = stopwatches.get(name) ?? createStopwatch(name, priority, options);
    stopwatches.set(name, stopwatch);
    return stopwatch;
  },
  record: (stopwatch: string, ...values: unknown[]) => IS_AVAILABLE && TapirModule?.record(stopwatch, ...values),
  report: (...values: unknown[]) => IS_AVAILABLE && TapirModule?.report(...values),
};
