/**
 * In a wide window the page's body is the phone: a frame in the middle that holds everything, also what is
 * fixed to the window. The app measures the frame as its screen; so this file comes before all that measures.
 */
const WIDTH = 430;
const HEIGHT = 932;
const IS_WIDE = '(min-width: 600px)';

const style = document.createElement('style');
style.textContent = `
  @media ${IS_WIDE} {
    html { display: flex; align-items: center; justify-content: center; overflow: hidden; background: #e8ecee; }
    body {
      flex: none; width: ${WIDTH}px; height: min(100%, ${HEIGHT}px); overflow: hidden; transform: translateZ(0);
      background: white; box-shadow: 0 12px 48px rgba(20, 40, 50, 0.18);
    }
  }
  @media ${IS_WIDE} and (min-height: ${HEIGHT + 32}px) { body { border-radius: 28px; } }
`;
document.head.append(style);

const isWide = matchMedia(IS_WIDE);
const viewport = window.visualViewport;

if (viewport) {
  Object.defineProperty(window, 'visualViewport', {
    configurable: true,
    value: {
      scale: 1,
      get width() {
        return isWide.matches ? WIDTH : viewport.width * viewport.scale;
      },
      get height() {
        return isWide.matches ? Math.min(HEIGHT, window.innerHeight) : viewport.height * viewport.scale;
      },
      addEventListener: viewport.addEventListener.bind(viewport),
      removeEventListener: viewport.removeEventListener.bind(viewport),
    },
  });
}

export {};
