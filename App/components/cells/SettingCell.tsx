import { isAndroid } from 'shell/platform';
import { DesignTokens } from '@/theme';
import type { AutomationProps } from '../automation';
import { Cell, type CellProps } from './Cell';

/** A row of a settings screen. */
export const SettingCell = ({
  useRightArrow = !isAndroid,
  ...props
}: Omit<CellProps, 'detailColor'> & AutomationProps) => (
  <Cell
    titleNumberOfLines={null}
    {...props}
    useRightArrow={useRightArrow}
    detailColor={DesignTokens.colors['neutral-darker']}
  />
);
