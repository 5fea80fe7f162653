import type { Member } from './member';
import { createTestMember } from './testSignIns';

const members = new Map<string, Member>();

/** Addresses that somebody has or had. A test account that was removed or renamed doesn't come back. */
const taken = new Set<string>();

/** Brings the test accounts back as they were, and takes all others away. */
export const resetMembers = () => {
  members.clear();
  taken.clear();
};

/** A test account is made when somebody first asks for it. */
export const findMember = (email: unknown): Member | undefined => {
  const address = String(email).trim().toLowerCase();
  const member = taken.has(address) ? undefined : createTestMember(address);
  if (member) addMember(member);
  return members.get(address);
};

export const findMemberById = (id: string | undefined): Member | undefined =>
  [...members.values()].find((member) => member.id === id);

export const addMember = (member: Member) => {
  const address = member.email.toLowerCase();
  taken.add(address);
  members.set(address, member);
};

export const removeMember = (member: Member) => {
  members.delete(member.email.toLowerCase());
};

export const renameMember = (member: Member, email: string) => {
  removeMember(member);
  member.email = email;
  addMember(member);
};
