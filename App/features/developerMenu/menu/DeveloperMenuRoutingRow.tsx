import { memo } from 'react';
import type { ScreenConfigRecord } from 'shell/navigation';
import { Cell } from '@/components/cells/Cell';
import { useNavigate } from '@/navigation/useNavigate';

interface Props {
  title: string;
  screenConfig: ScreenConfigRecord;
}

/** A row of a developer screen that leads to another one. */
export const DeveloperMenuRoutingRow = memo(function DeveloperMenuRoutingRow({ title, screenConfig }: Props) {
  const { push } = useNavigate();
  return <Cell title={title} onPress={() => push(screenConfig)} />;
});
