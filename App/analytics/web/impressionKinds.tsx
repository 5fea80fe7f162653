/*
 * Builds the events for what visitors see and click on a web page: elements, products and credit
 * cards. The impression components sort flat props into a header and the data beside it, and leave
 * it to Impression to decide when to report. The interaction components send to the page tracker
 * themselves, on a click. Some wrappers first look up the id of an earlier impression in the
 * store, so that an event can name the impression it follows from.
 */
import type { ReactNode } from 'react';
import { Impression, useImpressionId } from './Impression';
import { getPageTracker } from './pageTracker';

/**
 * Both the type of the props and the content of the header come from this list, so a name added
 * here is accepted and sent at once.
 */
const ELEMENT_FIELDS = [
  'elementCategory',
  'elementContent',
  'elementCount',
  'elementDomId',
  'elementDomType',
  'elementName',
  'elementPosition',
  'pageNumber',
  'sectionCategory',
  'sectionElementCount',
  'sectionPosition',
] as const;

const CARD_FIELDS = [
  'productId',
  'productSlug',
  'productLocation',
  'category',
  'productInstance',
  'linkType',
  'sponsored',
  'monetizing',
  'productPosition',
  'sectionPosition',
  'offerVersionId',
  'productDisplayDriver',
] as const;

const CARD_FILTERS = [
  'cardNetworkFilter',
  'creditScoreFilter',
  'feesFilter',
  'financialInstitutionsFilter',
  'monthlySpendFilter',
  'yearsWithCardFilter',
  'issuer',
] as const;

type Fields<Names extends readonly string[]> = { [Name in Names[number]]?: string | number | boolean };

/**
 * Drops fields that aren't in the list and keeps listed ones without a value as undefined: picking
 * elementName and pageNumber from { elementName: 'a', id: 1 } gives { elementName: 'a',
 * pageNumber: undefined }. Impression loses the undefined ones when it passes the event through
 * JSON.
 */
const pick = <Names extends readonly string[]>(fields: Fields<Names>, names: Names) =>
  Object.fromEntries(names.map((name: Names[number]) => [name, fields[name]]));

interface Seen {
  id: string | number;
  children?: ReactNode;
}

interface ElementImpressionProps extends Seen, Fields<typeof ELEMENT_FIELDS> {
  elementName: string;
  eventName?: string;
  /** Goes with the event, beside its header. */
  verticalImpressionData?: object;
}

/**
 * The id is the key of the impression in the store and also serves as elementDomId, unless the
 * caller passes that prop.
 */
export const ElementImpression = ({
  eventName = 'ELEMENT_IMPRESSION_EVENT',
  verticalImpressionData,
  children,
  ...fields
}: ElementImpressionProps) => (
  <Impression
    id={fields.id}
    eventName={eventName}
    headerName="elementImpressionHeader"
    eventData={{
      elementImpressionHeader: pick({ elementDomId: fields.id, ...fields }, ELEMENT_FIELDS),
      ...verticalImpressionData,
    }}
  >
    {children}
  </Impression>
);

const UNKNOWN_LINK = { productLocation: 'body', productInstance: 'unknown', linkType: 'unknown' };

interface ProductImpressionProps extends Seen, Fields<typeof CARD_FIELDS> {
  productId: string;
  productSlug: string;
  vertical: string;
  brainEventHeader?: object;
  additionalEventData?: object;
}

export const ProductImpression = ({
  id,
  vertical,
  brainEventHeader,
  additionalEventData,
  children,
  ...fields
}: ProductImpressionProps) => {
  // A default holds only while the prop is absent: one passed as undefined replaces it. The
  // vertical and brainEventHeader go into the header, additionalEventData beside it.
  const impressionHeader = { ...pick({ ...UNKNOWN_LINK, ...fields }, CARD_FIELDS), vertical, brainEventHeader };
  return (
    <Impression id={id} eventData={{ impressionHeader, ...additionalEventData }}>
      {children}
    </Impression>
  );
};

interface CCProductImpressionProps extends Seen, Fields<typeof CARD_FIELDS>, Fields<typeof CARD_FILTERS> {
  productId: string;
  productSlug: string;
  pageNumber?: number;
}

/**
 * The filters go beside the header. pageNumber isn't among CARD_FIELDS, so it is added to the
 * header by hand.
 */
export const CCProductImpression = ({ id, pageNumber, children, ...fields }: CCProductImpressionProps) => {
  const header = pick({ ...UNKNOWN_LINK, category: 'Credit Card', ...fields }, CARD_FIELDS);
  const eventData = { ...pick(fields, CARD_FILTERS), impressionHeader: { ...header, pageNumber } };
  return (
    <Impression id={id} eventName="CC_IMPRESSION_EVENT" eventData={eventData}>
      {children}
    </Impression>
  );
};

interface OfCard {
  productId: number;
  productImpressionId?: string;
  /** The id of the component that reported the card. */
  productImpressionKey?: string;
}

/**
 * The key is taken out so that it isn't passed on. The other props come last, so a caller can
 * replace the event name and the vertical data.
 */
export const CCElementImpression = ({
  productId,
  productImpressionId,
  productImpressionKey: _,
  ...props
}: ElementImpressionProps & OfCard) => (
  <ElementImpression
    eventName="CC_ELEMENT_IMPRESSION_EVENT"
    verticalImpressionData={{ productId, productImpressionId }}
    {...props}
  />
);

/**
 * The id found in the store replaces one that was passed in. It is undefined as long as the card
 * hasn't been reported.
 */
export const CCElementImpressionConnect = (props: ElementImpressionProps & OfCard) => (
  <CCElementImpression
    {...props}
    productImpressionId={useImpressionId(props.productImpressionKey, 'impressionHeader')}
  />
);

interface ElementInteractionProps extends Fields<typeof ELEMENT_FIELDS> {
  eventName?: string;
  impressionId?: string;
  verticalInteractionData?: object;
  children?: ReactNode;
}

/** Tracks clicks on its children. */
export const ElementInteraction = ({
  eventName = 'ELEMENT_INTERACTION_EVENT',
  impressionId,
  verticalInteractionData,
  children,
  ...fields
}: ElementInteractionProps) => {
  const track = () => {
    const elementInteractionHeader = { ...pick(fields, ELEMENT_FIELDS), interactionType: 'CLICK', impressionId };
    // The tracker is looked up at the time of the click; without one the click isn't tracked.
    getPageTracker()?.track(eventName, { elementInteractionHeader, ...verticalInteractionData });
  };
  // The capture phase runs before the handlers of the children, so a child that stops the click
  // from bubbling doesn't hide it from tracking.
  return <span onClickCapture={track}>{children}</span>;
};

/**
 * Needs the id that was given to the ElementImpression, since that is the key under which its
 * header is stored.
 */
export const ElementImpressionInteraction = ({ id, ...props }: ElementInteractionProps & { id: string | number }) => (
  <ElementInteraction {...props} impressionId={useImpressionId(id, 'elementImpressionHeader')} />
);

/**
 * Unlike in CCElementImpression, the event name comes after the props, so a caller can't change
 * it.
 */
export const CCElementInteraction = ({
  productId,
  productImpressionId,
  productImpressionKey: _,
  ...props
}: ElementInteractionProps & OfCard) => (
  <ElementInteraction
    verticalInteractionData={{ productId, productImpressionId }}
    {...props}
    eventName="CC_ELEMENT_INTERACTION_EVENT"
  />
);

/**
 * Two lookups: id leads to the impression of the element, productImpressionKey to that of the card
 * around it.
 */
export const CCElementInteractionConnect = ({
  id,
  ...props
}: ElementInteractionProps & OfCard & { id: string | number }) => (
  <CCElementInteraction
    {...props}
    impressionId={useImpressionId(id, 'elementImpressionHeader')}
    productImpressionId={useImpressionId(props.productImpressionKey, 'impressionHeader')}
  />
);
