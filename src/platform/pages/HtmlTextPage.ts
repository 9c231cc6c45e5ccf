export interface HtmlTextProps {
  html: string;
  color: string;
}

/** The text as a page of its own, which runs no script. It has the app's font where it can reach it. */
export const htmlTextPage = ({ html, color }: HtmlTextProps) => `<!doctype html>
<meta charset="utf-8">
<meta http-equiv="Content-Security-Policy" content="default-src 'none'; style-src 'unsafe-inline'; font-src 'self'; img-src * data:">
<meta name="viewport" content="width=device-width, initial-scale=1">
<base target="_blank">
<style>
@font-face { font-family: Roboto; src: url(/fonts/Roboto-Regular.ttf); }
@font-face { font-family: Roboto; src: url(/fonts/Roboto-Bold.ttf); font-weight: bold; }
html { scrollbar-width: none; }
body { margin: 0; color: ${color}; font: 16px/1.5 Roboto, sans-serif; overflow-wrap: anywhere; user-select: none; -webkit-user-select: none; }
body > :first-child { margin-top: 0; }
a { color: inherit; }
img { max-width: 100%; }
</style>
${html}`;
