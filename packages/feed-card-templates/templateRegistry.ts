/*
 * Maps a card's template type and version to the React component that draws it. One table holds
 * the pairs, and the set of supported types is taken from that table's keys when the module loads,
 * so the two can't drift apart. A host can ask whether a card's type is known, then fetch the
 * component for the type and version it wants. The two answers differ in scope: the check looks at
 * the type alone, while the lookup can still give undefined for a known type.
 */
import type { ComponentType } from 'react';
import { CARD_TEMPLATE_TYPES as TYPES } from './constants';
import { GoalProgressTemplate } from './goals/GoalProgressTemplate';
import { GoalSetupTemplate } from './goals/GoalSetupTemplate';
import type { ComponentVersion } from './records';
import type { TemplateProps } from './templateProps';
import { AlertTemplate } from './templates/AlertTemplate';
import { AnnouncementTemplate } from './templates/AnnouncementTemplate';
import { BasicTemplate } from './templates/BasicTemplate';
import { BillsharkSetupTemplate } from './templates/BillsharkSetupTemplate';
import { BillsharkStatusTemplate } from './templates/BillsharkStatusTemplate';
import { CarouselTemplate } from './templates/CarouselTemplate';
import { CreditScoreGaugeTemplate } from './templates/CreditScoreGaugeTemplate';
import { CreditScoreSimulationTemplate } from './templates/CreditScoreSimulationTemplate';
import { EmptyStateTemplate } from './templates/EmptyStateTemplate';
import { FormInputTemplate } from './templates/FormInputTemplate';
import { ListTemplate } from './templates/ListTemplate';
import { MonthlySpendingTemplate } from './templates/MonthlySpendingTemplate';
import { ProductUnlockTemplate } from './templates/ProductUnlockTemplate';
import { ProfileCompletionTemplate } from './templates/ProfileCompletionTemplate';
import { ProgressListTemplate } from './templates/ProgressListTemplate';
import { SuccessStateTemplate } from './templates/SuccessStateTemplate';

/**
 * Partial, because a type need not have a component for each version. A lookup by version can
 * therefore give undefined, and callers have to handle that.
 */
type Versions = Partial<Record<ComponentVersion, ComponentType<TemplateProps>>>;

/**
 * Adding an entry here is enough to make a type supported. Several types may share a component:
 * basic, content and product suggestion cards are all drawn by BasicTemplate.
 */
const TEMPLATES: Record<string, Versions> = {
  [TYPES.ALERT]: { default: AlertTemplate },
  [TYPES.ANNOUNCEMENT_TEMPLATE]: { default: AnnouncementTemplate },
  [TYPES.BASIC]: { default: BasicTemplate },
  [TYPES.BILLSHARK_SETUP]: { default: BillsharkSetupTemplate },
  [TYPES.BILLSHARK_STATUS]: { default: BillsharkStatusTemplate },
  [TYPES.CAROUSEL_TEMPLATE]: { default: CarouselTemplate },
  [TYPES.CONTENT]: { default: BasicTemplate },
  [TYPES.CREDIT_SCORE_GAUGE_TEMPLATE]: { default: CreditScoreGaugeTemplate },
  [TYPES.CREDIT_SCORE_SIMULATION]: { default: CreditScoreSimulationTemplate },
  [TYPES.EMPTY_STATE_TEMPLATE]: { default: EmptyStateTemplate },
  [TYPES.FORM_INPUT]: { default: FormInputTemplate },
  [TYPES.GOAL_PROGRESS]: { default: GoalProgressTemplate },
  [TYPES.GOAL_SETUP]: { default: GoalSetupTemplate },
  [TYPES.LIST]: { default: ListTemplate },
  [TYPES.MONTHLY_SPENDING_TEMPLATE]: { default: MonthlySpendingTemplate },
  [TYPES.PRODUCT_SUGGESTION]: { default: BasicTemplate },
  [TYPES.PROGRESS_LIST]: { default: ProgressListTemplate },
  [TYPES.PRODUCT_UNLOCK_TEMPLATE]: { default: ProductUnlockTemplate },
  [TYPES.PROFILE_COMPLETION_TEMPLATE]: { default: ProfileCompletionTemplate },
  [TYPES.SUCCESS_STATE_TEMPLATE]: { default: SuccessStateTemplate },
};

/**
 * Holds only the table's own keys. Testing a type against it first keeps a string such as
 * "toString" from reaching a property that plain objects inherit.
 */
export const SupportedTemplateTypes: ReadonlySet<string> = new Set(Object.keys(TEMPLATES));

/**
 * A null or missing type is looked up as an empty string, so callers can pass a card without
 * checking it. True says nothing about versions.
 */
export const isCardTemplateSupported = ({ template_type }: { template_type?: string | null }) =>
  SupportedTemplateTypes.has(template_type ?? '');

/** A missing version doesn't fall back to the default one. */
export const getTemplateComponent = (type: string | null | undefined, version: ComponentVersion) =>
  type && SupportedTemplateTypes.has(type) ? TEMPLATES[type][version] : undefined;
