/**
 * Metro gives this to whoever asks for `rxjs`: what the app and its epics use of two hundred modules. Add what you miss.
 */
export { Observable } from 'rxjs/internal/Observable';
export { concat } from 'rxjs/internal/observable/concat';
export { defer } from 'rxjs/internal/observable/defer';
export { EMPTY } from 'rxjs/internal/observable/empty';
export { from } from 'rxjs/internal/observable/from';
export { merge } from 'rxjs/internal/observable/merge';
export { of } from 'rxjs/internal/observable/of';
export { auditTime } from 'rxjs/internal/operators/auditTime';
export { buffer } from 'rxjs/internal/operators/buffer';
export { catchError } from 'rxjs/internal/operators/catchError';
export { concatMap } from 'rxjs/internal/operators/concatMap';
export { delay } from 'rxjs/internal/operators/delay';
export { filter } from 'rxjs/internal/operators/filter';
export { ignoreElements } from 'rxjs/internal/operators/ignoreElements';
export { map } from 'rxjs/internal/operators/map';
export { mergeMap } from 'rxjs/internal/operators/mergeMap';
export { observeOn } from 'rxjs/internal/operators/observeOn';
export { subscribeOn } from 'rxjs/internal/operators/subscribeOn';
export { tap } from 'rxjs/internal/operators/tap';
export { Subject } from 'rxjs/internal/Subject';
export { queueScheduler } from 'rxjs/internal/scheduler/queue';
