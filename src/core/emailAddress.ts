const ADDRESS = /^[A-Za-z0-9_.+-]+@[A-Za-z0-9-]+\.[A-Za-z0-9.-]+$/;

export const validateEmail = (text: string) => ADDRESS.test(text);

/** The address with the end of its local part hidden; nothing when the text is no address. */
export function censorEmail(address?: string) {
  const [local = '', domain] = address?.split('@') ?? [];
  if (!domain) return undefined;
  const hidden = Math.round((local.length * 3) / 5);
  return `${local.slice(0, local.length - hidden)}${'*'.repeat(hidden)}@${domain}`;
}
