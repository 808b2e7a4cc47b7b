import { Filter } from '@/components/Choice';

import type { FamilyMember } from './members';

interface Props {
  members: readonly FamilyMember[] | undefined;
  member: FamilyMember | undefined;
  onChoose: (member: FamilyMember) => void;
}

/** Chooses whose money a report shows, in a `FilterCard`. It stays free while a report is on its way. */
export const MemberPicker = ({ members, member, onChoose }: Props) => (
  <Filter
    isWide
    title="Select Member"
    placeholderText="Select Member"
    options={members}
    textOf={({ Name }) => Name}
    chosen={member}
    onChoose={onChoose}
  />
);
