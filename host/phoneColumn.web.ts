/**
 * On a wide window the app stands in a centred column of phone width. The page's body is that column,
 * and everything that asks for the window's size is told the column's. Loaded before anything that asks.
 * A phone's keyboard lies over the page: the column ends above it, and the field that is typed in stays in view.
 */
const COLUMN = 430;
const real = window.visualViewport;

const style = document.createElement('style');
style.textContent = `
  html { height: 100%; background: #e4e1da; }
  /* Swipes across the page are the app's own, and no steps back. */
  html, body { overscroll-behavior-x: none; }
  body { position: relative; height: 100%; max-width: ${COLUMN}px; margin: 0 auto; overflow: hidden;
    transform: translateZ(0); background: #f3f1ed; font-family: system-ui, "PingFang SC", "Noto Sans CJK SC", sans-serif; }
  #root { display: flex; height: 100%; }
  input, textarea { outline: none; scroll-margin: 12px 0 40px; }
  /* An iPhone's browser enlarges the page around smaller text that is typed in. */
  @supports (-webkit-touch-callout: none) { input, textarea { font-size: 16px !important; } }
  :focus-visible { outline: 2px solid #bf9d5a; outline-offset: -2px; }
  input:focus-visible, textarea:focus-visible { outline: none; }
`;
document.head.append(style);

if (real) {
  const column = {
    get width() {
      return Math.min(real.width, COLUMN);
    },
    get height() {
      return real.height;
    },
    get scale() {
      return real.scale;
    },
    addEventListener: real.addEventListener.bind(real),
    removeEventListener: real.removeEventListener.bind(real),
  };
  Object.defineProperty(window, 'visualViewport', { value: column });

  const showField = () => {
    const field = document.activeElement;
    if (field?.matches('input, textarea')) field.scrollIntoView({ block: 'nearest' });
  };
  const place = () => {
    const { height, scale, offsetTop } = real;
    // What the user has enlarged he moves himself.
    document.body.style.top = scale > 1.01 ? '' : `${offsetTop}px`;
    document.body.style.height = `${height * scale}px`;
  };
  real.addEventListener('scroll', place);
  real.addEventListener('resize', () => {
    place();
    showField();
  });
  // Browsers leave a field alone of which a part can be seen.
  document.addEventListener('focusin', showField);
}
