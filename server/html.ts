export const escapeHTML = (text: string) => text.replace(/[&<>"']/g, (character) => `&#${character.charCodeAt(0)};`);

const look = `
  body { font: 16px/1.5 system-ui, sans-serif; color: #1f2933; background: #f6f7f8; margin: 0 auto; padding: 24px; max-width: 420px }
  h1 { font-size: 22px } label { display: block; margin: 16px 0 4px }
  input { box-sizing: border-box; width: 100%; font: inherit; padding: 12px; border: 1px solid #9aa5b1; border-radius: 8px }
  button { width: 100%; margin-top: 16px; padding: 12px; font: inherit; color: #fff; background: #0f5c5c; border: 0; border-radius: 8px }
  table { width: 100%; border-collapse: collapse; font-variant-numeric: tabular-nums } td { padding: 10px 0; border-top: 1px solid #dde1e6 }
  td:last-child { text-align: right }`;

/** A browser hides from the app where a framed page of another origin stands, so the page tells it. */
const tellAddress = `<script>if (parent !== window) parent.postMessage({ address: location.href }, '*')</script>`;

/** A page for a phone; what stands in `body` is HTML already. */
export const htmlPage = (title: string, body: string) =>
  `<!doctype html><html lang="en"><head><meta charset="utf-8"><meta name="viewport" content="width=device-width">` +
  `<title>${escapeHTML(title)}</title><style>${look}</style>${tellAddress}</head><body><h1>${escapeHTML(title)}</h1>${body}</body></html>`;
