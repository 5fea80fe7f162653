/*
 * Draws a titled window over the app, with a close button, scrolling content and a backdrop behind
 * it. Whether it is open is the component's own state, and an owner reads and flips it through the
 * reference. The close button, the backdrop and the platform's own request go through the same
 * toggle, which tells the owner before the state changes. Contexts around the content tell it
 * whether it can be seen and cut it off from the page behind. The content is also wrapped in an
 * impression when the settings name both an event and a tooltip type.
 */
import { type ReactNode, type Ref, useContext, useImperativeHandle, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Modal as NativeModal } from 'shell/Modal';
import { isAndroid } from 'shell/platform';
import { WindowInsets } from 'shell/windowInsets';
import { sentenceCase } from '@/formatters';
import { snakeCase } from '@/formatters/letterCase';
import { close } from '@/Images/globalIcons';
import { t } from '@/i18n';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import { configureAutomationTaxonomyNode } from '../automation';
import { Touchable } from '../buttons/Touchable';
import { ScrollDetailsContext, VisibilityContext } from '../contexts';
import { useReducedMotion } from '../hooks';
import { QHImage } from '../images/QHImage';
import { type ImpressionSettings, ImpressionWrapper } from '../impressions';
import { AppText } from '../text/AppText';
import { Backdrop } from './Backdrop';

const { colors } = DesignTokens;

/** A card over the dimmed screen, the same without room around its content, or a sheet that fills the screen. */
export const ModalTypes = { FULL: 'full', DIALOG: 'dialog', PLAIN: 'plain' } as const;

export interface ModalHandle {
  /**
   * The value of the last finished render, not a live one. `useTooltip` reads it before toggling,
   * to tell an opening from a closing.
   */
  isOpen: boolean;
  toggleOpen: () => void;
}

/** Settings of a tooltip's impression. Without a tooltip type there is none. */
export interface TooltipImpression extends Partial<ImpressionSettings> {
  payload?: { additional_attributes?: { tooltip_type?: string } };
}

interface Props {
  children?: ReactNode;
  /**
   * Names the window for screen readers too. Without one the window is announced with the "more
   * info" text, and the empty heading gets no header role.
   */
  title?: string;
  type?: (typeof ModalTypes)[keyof typeof ModalTypes];
  /** The member closes it, or the phone asks for it. */
  onRequestClose?: () => void;
  /**
   * Seeds the state on the first render. A later change of this property has no effect, so an
   * owner has to use `toggleOpen`.
   */
  initialOpen?: boolean;
  /**
   * When false the backdrop gets no handler. The close button and the platform's request still
   * close the window.
   */
  tapBackgroundToDismiss?: boolean;
  /**
   * Takes away the line under a card's header and also the content's top padding. A full sheet has
   * no such line in either case.
   */
  noHeaderBorder?: boolean;
  /** Only the title's first letter is a capital. */
  autoSentenceCase?: boolean;
  impressionProps?: TooltipImpression;
  ref?: Ref<ModalHandle>;
}

/** A window over the app. Its owner opens it with `toggleOpen` of its reference. */
export const Modal = configureAutomationTaxonomyNode()(function Modal({
  children,
  title,
  type = ModalTypes.DIALOG,
  onRequestClose,
  initialOpen = false,
  tapBackgroundToDismiss = true,
  noHeaderBorder = false,
  autoSentenceCase = true,
  impressionProps,
  ref,
}: Props) {
  // Starts from `initialOpen` and from then on belongs to this component. No property can force
  // the window open or shut later.
  const [isOpen, setOpen] = useState(initialOpen);
  // Joined with `isOpen` below, so the content counts as visible just while the window is open and
  // the screen under it is visible too.
  const isScreenVisible = useContext(VisibilityContext);
  const isMotionReduced = useReducedMotion();
  // Added under the content of a full sheet, which reaches the lower edge of the screen. Cards
  // keep their distance through the window's padding instead.
  const { bottom } = useContext(WindowInsets);
  const isFull = type === ModalTypes.FULL;

  // Closing calls `onRequestClose` first and then sets the state; opening calls nothing. It works
  // from the `isOpen` of its own render, so it has to be taken from the newest render, which the
  // handle below sees to.
  const toggleOpen = () => {
    if (isOpen) onRequestClose?.();
    setOpen(!isOpen);
  };
  // Without a dependency list the handle is made anew after each render. With a fixed one, owners
  // would keep the first `isOpen` and a `toggleOpen` that flips from that old value.
  useImperativeHandle(ref, () => ({ isOpen, toggleOpen }));

  // Reduced motion wins over the window's type: with it nothing moves, otherwise a full sheet
  // slides and cards fade. Setting the scroll details to undefined keeps the content from reading
  // those of a list around the modal, in which it does not scroll.
  return (
    <VisibilityContext.Provider value={isScreenVisible && isOpen}>
      <NativeModal
        transparent
        visible={isOpen}
        animationType={isMotionReduced ? 'none' : isFull ? 'slide' : 'fade'}
        onRequestClose={toggleOpen}
        accessibilityLabel={title || t('moreInfo')}
      >
        <ScrollDetailsContext.Provider value={undefined}>
          <TooltipImpressionWrapper {...impressionProps}>
            <View style={[styles.window, !isFull && styles.windowAroundCard]}>
              {/* Before the background, so that the keyboard's focus begins in the card. */}
              <View style={[styles.card, isFull ? styles.fullCard : styles.dialogCard]} accessibilityViewIsModal>
                <View style={[styles.header, isFull && styles.fullHeader, !isFull && !noHeaderBorder && styles.border]}>
                  <AppText
                    automationNodeName="TitleText"
                    accessibilityRole={title ? 'header' : undefined}
                    style={[styles.title, isFull && isAndroid && styles.androidFullTitle]}
                  >
                    {autoSentenceCase ? sentenceCase(title) : title}
                  </AppText>
                  <Touchable
                    automationNodeName="Close"
                    accessibilityLabel={t('close')}
                    style={styles.close}
                    onPress={toggleOpen}
                  >
                    <QHImage source={close} automationNodeName="Icon" style={styles.closeIcon} />
                  </Touchable>
                </View>
                <ScrollView
                  style={!isFull && styles.dialogContent}
                  contentContainerStyle={[
                    isFull && [styles.fullContent, { paddingBottom: bottom }],
                    type === ModalTypes.DIALOG && styles.inset,
                    (!title || noHeaderBorder) && styles.underHeader,
                  ]}
                  keyboardShouldPersistTaps="handled"
                  alwaysBounceVertical={false}
                  showsVerticalScrollIndicator={false}
                >
                  {children}
                </ScrollView>
              </View>
              <Backdrop onPress={tapBackgroundToDismiss ? toggleOpen : undefined} />
            </View>
          </TooltipImpressionWrapper>
        </ScrollDetailsContext.Provider>
      </NativeModal>
    </VisibilityContext.Provider>
  );
});

/**
 * Passes on the event, the entity name and a payload built afresh from the tooltip type alone, in
 * snake case. Further settings or attributes that a caller adds do not reach the impression unless
 * they are added here.
 */
function TooltipImpressionWrapper({
  eventType,
  entityName = 'qh_modal',
  payload,
  children,
}: TooltipImpression & { children: ReactNode }) {
  const tooltipType = payload?.additional_attributes?.tooltip_type;
  // A plain dialog has no settings, so both values are undefined and its content is drawn without
  // a wrapper. An empty tooltip type counts as none.
  if (!eventType || !tooltipType) return children;
  return (
    <ImpressionWrapper
      eventType={eventType}
      entityName={entityName}
      payload={{ additional_attributes: { tooltip_type: snakeCase(tooltipType) } }}
    >
      {children}
    </ImpressionWrapper>
  );
}

/**
 * Used for the button's width and for the title's start margin, so the two must change together.
 * In a header 300 wide the title gets 300 - 44 - 44 = 212, and its centre is the header's centre.
 */
const CLOSE_SIZE = 44;
/**
 * A full header adds the status bar to its height and again as top padding. With heights of 20 and
 * 44 it would be 64 tall and leave 44 for the title. Cards take half of that sum, 32, as extra
 * room above and below.
 */
const { statusBarHeight, topBarHeight } = Metrics;

/**
 * The backdrop follows the card in the tree, so without the card's `zIndex` it would be drawn over
 * it. A dialog card may shrink, which makes long content scroll inside the window, while its
 * scroll view does not grow, which keeps a short card short. `underHeader` takes the top padding
 * out of `inset`, so that the content moves up to a header without a line.
 */
const styles = StyleSheet.create({
  window: { flex: 1, justifyContent: 'center' },
  windowAroundCard: {
    paddingHorizontal: Metrics.SPACING_MEDIUM,
    paddingVertical: Metrics.SPACING_XL + (statusBarHeight + topBarHeight) / 2,
  },
  card: { zIndex: 1, backgroundColor: colors.white },
  fullCard: { flex: 1 },
  dialogCard: { flexShrink: 1, borderRadius: Metrics.standardBorderRadius, overflow: 'hidden' },
  header: { flexDirection: 'row', alignItems: 'center' },
  fullHeader: { height: statusBarHeight + topBarHeight, paddingTop: statusBarHeight },
  border: { borderBottomWidth: Metrics.standardBorderWidth, borderBottomColor: colors['neutral-lighter'] },
  title: {
    ...Fonts.style.titleSmall,
    flex: 1,
    // As wide as the button on the other side.
    marginStart: CLOSE_SIZE,
    paddingVertical: Metrics.SPACING_SMALL,
    textAlign: 'center',
    color: colors['neutral-darkest'],
  },
  androidFullTitle: { marginStart: Metrics.navBarTitleLeftPadding, textAlign: 'left' },
  close: { width: CLOSE_SIZE, height: CLOSE_SIZE, alignItems: 'center', justifyContent: 'center' },
  closeIcon: { width: Metrics.icons.tiny, height: Metrics.icons.tiny, tintColor: colors['neutral-darkest'] },
  dialogContent: { flexGrow: 0 },
  fullContent: { flexGrow: 1 },
  inset: { padding: Metrics.SPACING_MEDIUM },
  underHeader: { paddingTop: 0 },
});
