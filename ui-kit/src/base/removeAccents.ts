/**
 * NFD splits "ã" into "a" and a combining mark, which the pattern then deletes: "São" becomes
 * "Sao".
 */
const ACCENTS = /[\u0300-\u036f]/g;

export const removeAccents = (text: string) => text.normalize('NFD').replace(ACCENTS, '');
