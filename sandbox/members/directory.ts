import { seedMembers } from './accounts';
import type { Member } from './member';

const members = new Map<string, Member>(seedMembers().map((member) => [member.email, member]));

export const findMember = (email: unknown): Member | undefined => members.get(String(email).trim().toLowerCase());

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
