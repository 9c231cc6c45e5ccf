// What the kit's health cards and charts, and the app's own, are built from. The start doesn't wait for any of it.

export { BaseHomeCard, TitleDrawing, TitleIcon } from './BaseHomeCard';
export { formatNumberBr } from './formatNumberBr';
