/*
 * Frames a top number as one touchable surface and picks what stands on it: an error, a lock, or
 * the title with the children. The faces only draw; what a press does is decided by the caller's
 * `onPress`, whichever face is showing. The skeleton borrows the same frame and column styles, so
 * a loading tile takes up the same kind of space as a loaded one.
 */
import type { ReactElement, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { Touchable } from '@/components/buttons/Touchable';
import { QHImage } from '@/components/images/QHImage';
import { SkeletonViewLine } from '@/components/states/SkeletonViewLine';
import { pascalCase } from '@/formatters';
import * as icons from '@/Images/globalIcons';
import type { Picture } from '@/Images/picture';
import { t } from '@/i18n';
import { getAreAllProfilesUnactivated } from '@/store/selectors/profileCompletion';
import { ApplicationStyles, DesignTokens, Metrics } from '@/theme';
import { TopNumberTileImage, TopNumberTileSubText } from './tileParts';

/** @public */
export const MEMBER_HOME_IMAGES = {
  topNumberLock: icons.lock,
  topNumberError: icons.warning,
} as const;

const { colors } = DesignTokens;

export interface TopNumberTileContainerProps {
  /**
   * An element and not a string, since each face places it as it is. The container also reads its
   * `title` prop to build the touchable's automation name, so the element has to carry one.
   */
  Title: ReactElement<{ title: string }>;
  /** The number and its line. */
  children: ReactNode;
  /**
   * Gets the impression id that the touchable hands over with the press.
   */
  onPress: (impressionId?: string) => void;
  /** Only a wide tile has room for it. */
  imgSource?: Picture;
  imgSourceLocked?: Picture;
  isActivated: boolean;
  isErrorState: boolean;
  isWide: boolean;
}

/** A tile shows that it failed, that its feature isn't set up, or its number. */
export const TopNumberTileContainer = ({ onPress, ...face }: TopNumberTileContainerProps) => (
  <Touchable
    automationNodeName={`${pascalCase(face.Title.props.title)}TopNumberTileContainer`}
    onPress={({ navigationSourceImpressionId }) => onPress(navigationSourceImpressionId)}
    style={styles.tile}
  >
    <Face {...face} />
  </Touchable>
);

function Face({
  Title,
  children,
  imgSource,
  imgSourceLocked,
  isActivated,
  isErrorState,
  isWide,
}: Omit<TopNumberTileContainerProps, 'onPress'>) {
  // The error has to be checked before the lock. A tile whose query failed may have no number and
  // so look unactivated, and the member would be told to unlock a feature that may well be set up.
  if (isErrorState) return <ErrorTopNumberTile Title={Title} />;
  if (!isActivated) return <LockedTopNumberTile Title={Title} imgSource={imgSourceLocked} />;
  return (
    <>
      <View style={styles.column}>
        {Title}
        {children}
      </View>
      {isWide && imgSource && <TopNumberTileImage imgSource={imgSource} />}
    </>
  );
}

/**
 * Keeps the title, so the member can see which number failed. It has no button of its own because
 * the whole tile takes the press.
 */
const ErrorTopNumberTile = ({ Title }: { Title: ReactNode }) => (
  <View style={styles.column}>
    {Title}
    <QHImage source={MEMBER_HOME_IMAGES.topNumberError} tintColor={colors['yellow-dark']} />
    <TopNumberTileSubText text={t('topNumberTileErrorMessage')} />
  </View>
);

function LockedTopNumberTile({ Title, imgSource }: { Title: ReactNode; imgSource?: Picture }) {
  // When the selector reports that all profiles are unactivated, the tile drops its "unlock" line.
  // The sub text then gets null but still draws its row, so the column keeps its spacing.
  const shouldDisplayUnlockCta = !useSelector(getAreAllProfilesUnactivated);
  return (
    <>
      <View style={styles.column}>
        {Title}
        <QHImage
          source={MEMBER_HOME_IMAGES.topNumberLock}
          tintColor={colors['neutral-dark']}
          accessibilityLabel={t('notSetUpYet')}
        />
        <TopNumberTileSubText text={shouldDisplayUnlockCta ? t('unlock') : null} textColor="blue" />
      </View>
      {imgSource && <TopNumberTileImage imgSource={imgSource} />}
    </>
  );
}

/**
 * A plain view without a touchable, so a press does nothing while the numbers load.
 */
export const TopNumberSkeletonTile = () => (
  <View style={styles.tile}>
    <View style={styles.column}>
      <SkeletonViewLine width="50%" lineThicknessSize="SPACING_MEDIUM" />
      <SkeletonViewLine width="80%" lineThicknessSize="SPACING_XXL" />
      <SkeletonViewLine width="60%" lineThicknessSize="SPACING_SMALL" />
    </View>
  </View>
);

/**
 * `minHeight` instead of a fixed height lets the tile grow with large text. `flexGrow` fills the
 * cell, so a short tile becomes as tall as its neighbour in the row. The column's `flex: 1` takes
 * the width that a picture leaves over.
 */
const styles = StyleSheet.create({
  tile: {
    ...ApplicationStyles.raisedViewLessOpacity,
    flexDirection: 'row',
    flexGrow: 1,
    minHeight: 128,
    padding: Metrics.SPACING_MEDIUM,
    borderRadius: Metrics.standardBorderRadius,
    backgroundColor: colors.white,
  },
  column: { flex: 1, justifyContent: 'space-between', gap: Metrics.SPACING_XXS },
});
