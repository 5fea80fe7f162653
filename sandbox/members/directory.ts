import { copyTestAccount, seedMembers } from './accounts';
import type { Member } from './member';

const members = new Map<string, Member>();

/** A copy that was removed or renamed doesn't come back. */
const copied = new Set<string>();

/** Brings the accounts back as they were, and takes all others away. */
export const resetMembers = () => {
  members.clear();
  copied.clear();
  for (const member of seedMembers()) members.set(member.email, member);
};

resetMembers();

export const findMember = (email: unknown): Member | undefined => {
  const address = String(email).trim().toLowerCase();
  const copy = !copied.has(address) && copyTestAccount(address);
  if (copy) {
    copied.add(address);
    addMember(copy);
  }
  return members.get(address);
};

export const findMemberById = (id: string | undefined): Member | undefined =>
  [...members.values()].find((member) => member.id === id);

export const addMember = (member: Member) => {
  members.set(member.email.toLowerCase(), member);
};

export const removeMember = (member: Member) => {
  members.delete(member.email.toLowerCase());
};

export const renameMember = (member: Member, email: string) => {
  removeMember(member);
  member.email = email;
  addMember(member);
};
