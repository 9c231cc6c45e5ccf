import { Children } from 'react';

/** A browser can be told not to break a word: its characters stay the same for whoever searches or copies them. */
export const unbrokenTitle = (title: string) => ({
  children: Children.map(title.split(/\b(e-mail)/i), (part, index) =>
    index % 2 ? <span style={{ whiteSpace: 'nowrap' }}>{part}</span> : part,
  ),
});
