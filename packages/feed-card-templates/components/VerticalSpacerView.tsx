export { SpacerView as VerticalSpacerView } from '@/components/layout/SpacerView';
