import { type ReactNode, useEffect, useRef, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { readPath, readText } from '@/boot/readPath';
import { type ImpressionsState, impressionReported } from './impressions';
import { getPageTracker } from './pageTracker';

type Data = Record<string, unknown>;
type Id = string | number;

interface PageState {
  impressions: ImpressionsState;
}

/** What the page reported of an element. */
const useReported = (id?: Id) => useSelector(({ impressions }: PageState) => (id ? impressions[id] : undefined));

/** The id of that impression, for the events that follow from it. */
export const useImpressionId = (id: Id | undefined, header: 'impressionHeader' | 'elementImpressionHeader') =>
  readText(useReported(id), `${header}.impressionId`);

export const useImpressionHeader = (id?: Id) => readPath(useReported(id), 'impressionHeader') as Data | undefined;

interface ImpressionProps {
  id: Id;
  eventName?: string;
  eventData: Data;
  /** The record within the event data that gets the id of the impression. */
  headerName?: string;
  children?: ReactNode;
}

/** Tells once for each page that its children came into view. */
export const Impression = ({
  id,
  eventName = 'IMPRESSION_EVENT',
  eventData,
  headerName = 'impressionHeader',
  children,
}: ImpressionProps) => {
  const dispatch = useDispatch();
  const hasBeenTracked = useReported(id) !== undefined;
  const [impressionId] = useState(() => getPageTracker()?.generatePageViewId());
  const [isInViewport, setIsInViewport] = useState(false);
  const marker = useRef<HTMLSpanElement>(null);

  useEffect(() => {
    const observer = new IntersectionObserver(([{ isIntersecting }]) => setIsInViewport(isIntersecting));
    if (marker.current) observer.observe(marker.current);
    return () => observer.disconnect();
  }, []);

  useEffect(() => {
    const tracker = getPageTracker();
    if (!isInViewport || hasBeenTracked || !tracker) return;
    const header = { ...(eventData[headerName] as Data), impressionId };
    const event = JSON.parse(JSON.stringify({ ...eventData, [headerName]: header }));
    dispatch(impressionReported(id, event));
    tracker.track(eventName, event);
  });

  return (
    <>
      <span ref={marker} />
      {children}
    </>
  );
};
