import { loadSharedScriptLate } from 'shell/loadSharedScriptLate';

// While a script runs, the first error in it, even a caught one, makes the browser read the whole script again. One such
// error is certain: the browser refuses a style that is meant for another. So the app starts right after its script.
queueMicrotask(() => {
  loadSharedScriptLate();
  require('./index.ts');
});
