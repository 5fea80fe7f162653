import { type ComponentProps, type ElementType, useEffect, useState } from 'react';
import { isRecord } from '@/boot/readPath';
import { changeQuery } from '@/sdk/url';
import { useImpressionHeader } from './Impression';
import { getPageViewId } from './pageTracker';

interface TrackedLinkProps {
  href: string;
  /** Goes along in the address. The members of a record become one parameter each. */
  eventProps?: Readonly<Record<string, unknown>>;
  newWindow?: boolean;
  pageViewId?: string;
  component?: ElementType;
}

/** Adds to an address what the next page should know of the click. */
const constructURL = (href: string, eventProps: TrackedLinkProps['eventProps'], pageViewId?: string | null) =>
  changeQuery(href, (query) => {
    const all = Object.entries({ ...query, ...eventProps, header_pageViewId: pageViewId });
    const nested = all.flatMap(([field, value]) =>
      isRecord(value) ? Object.entries(value).map(([name, member]) => [`${field}_${name}`, member]) : [],
    );
    const flat = Object.fromEntries([...all.filter(([, value]) => !isRecord(value)), ...nested]);
    return { ...flat, ...(flat.clickHeader_productPosition && { pos: flat.pos ?? flat.clickHeader_productPosition }) };
  });

/** Makes a link whose address tells where it was clicked. */
export const wrapWithClickProps =
  <Link extends ElementType>(Link: Link) =>
  ({
    href,
    eventProps,
    newWindow = true,
    pageViewId,
    component,
    ...props
  }: TrackedLinkProps & ComponentProps<Link>) => {
    const [currentPageView, setCurrentPageView] = useState<string | null>();
    useEffect(() => setCurrentPageView(pageViewId || getPageViewId()), [pageViewId]);
    const Component: ElementType = component ?? Link;
    return (
      <Component
        {...props}
        href={constructURL(href, eventProps, currentPageView)}
        target={newWindow ? '_blank' : undefined}
      />
    );
  };

export const Click = wrapWithClickProps('a');

/** The same for a link to a product that the page reported as seen under the link's `id`. */
export const wrapWithImpressionClickProps = <Link extends ElementType>(Link: Link) => {
  const TrackedLink = wrapWithClickProps(Link) as ElementType;
  return (props: TrackedLinkProps & ComponentProps<Link>) => {
    const clickHeader = useImpressionHeader(props.id);
    return (
      <TrackedLink {...props} eventProps={clickHeader ? { clickHeader, ...props.eventProps } : props.eventProps} />
    );
  };
};

export const ImpressionClick = wrapWithImpressionClickProps('a');
