export const escapeHtml = (text: unknown) =>
  String(text).replace(/[&<>"']/g, (sign) => `&#${sign.charCodeAt(0)};`);

/** The browser's stand-in for a web view can't see where its frame has gone, nor lead out of it. */
const tellAddress = `<script>
  const tell = (address) => parent.postMessage({ address }, '*');
  tell(location.href);
  addEventListener('click', (event) => {
    const link = event.target.closest('a');
    if (!link || /^(https?|about):/.test(link.href)) return;
    event.preventDefault();
    tell(link.href);
  });
</script>`;

/** A page of the operator's own. */
export const page = (title: string, body: string, language = 'en') => `<!doctype html>
<html lang="${escapeHtml(language)}" dir="${language === 'ar' ? 'rtl' : 'ltr'}">
<style>body { margin: 24px; font: 16px/1.5 system-ui, sans-serif }</style>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>${title}</title>
${tellAddress}
${body}
</html>`;

/** The app at phone width, for a person at a desktop. */
export const phonePage = page(
  'Demo Charge',
  `<style>
  body { display: grid; place-items: center; min-height: 100vh; margin: 0; background: #22372f; }
  iframe { width: 375px; height: min(812px, 100vh); border: 0; border-radius: 24px; background: #fff; }
</style>
<iframe src="/" title="Demo Charge" allow="camera; clipboard-write; geolocation"></iframe>`,
);
