/** How many contacts the phone has. It needs the permission to read them. */
export async function countContacts() {
  const { Contact } = await import('expo-contacts');
  return Contact.getCount();
}
