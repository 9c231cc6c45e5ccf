/*
 * Turns a small table of names and phone numbers into sample contacts, in the table's order, with
 * the first one checked.
 */
import type { ContactInfo } from '../ContactsSelector/contactSections';

/**
 * Names are the keys, so each can occur only once.
 */
const PEOPLE = {
  Ana: '(11) 98123-4567',
  Bruno: '(11) 97234-5678',
  Camila: '(11) 96345-6789',
  Diego: '(11) 95456-7890',
  Eduarda: '(11) 94567-8901',
  Felipe: '(11) 93678-9012',
  Gabriela: '(11) 92789-0123',
  Heitor: '(11) 91890-1234',
  Isabela: '(11) 99901-2345',
};

/** Contacts, to show the contacts selector with. */
export const mockedContactInfoList: ContactInfo[] = Object.entries(PEOPLE).map(
  ([name, phoneNumber], index) => ({ name, phoneNumber, checked: index === 0 }),
);
