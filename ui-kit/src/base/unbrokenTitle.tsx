const NON_BREAKING_HYPHEN = '\u2011';

/** The properties of a text that is never broken at the hyphen of "e-mail", and is read aloud as it was given. */
export function unbrokenTitle(title: string) {
  const shown = title.replace(/\b(e)-(?=mail)/gi, `$1${NON_BREAKING_HYPHEN}`);
  return shown === title ? {} : { children: shown, 'aria-label': title };
}
