/*
 * Shows a component's example under its name, or the title alone when getExample finds none.
 */
import { ScreenConfig } from 'shell/navigation';
import { getExample } from './catalogue';

export function QuillhavenDesignSystemComponentScreen({ component }: { component: string }) {
  const Example = getExample(component);
  return (
    <>
      <ScreenConfig topBar={{ title: component }} />
      {Example && <Example />}
    </>
  );
}
