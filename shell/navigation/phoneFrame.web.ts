/**
 * In a wide window the page's body is the phone: the page draws it as a frame in the middle that holds everything, also
 * what is fixed to the window. The app measures the frame as its screen; so this file comes before all that measures.
 */
const isFramed = () => document.body.clientWidth < window.innerWidth;

const viewport = window.visualViewport;

if (viewport) {
  Object.defineProperty(window, 'visualViewport', {
    configurable: true,
    value: {
      scale: 1,
      get width() {
        return isFramed() ? document.body.clientWidth : viewport.width * viewport.scale;
      },
      get height() {
        return isFramed() ? document.body.clientHeight : viewport.height * viewport.scale;
      },
      addEventListener: viewport.addEventListener.bind(viewport),
      removeEventListener: viewport.removeEventListener.bind(viewport),
    },
  });
}

export {};
