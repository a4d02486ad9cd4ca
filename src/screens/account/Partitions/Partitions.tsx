/*
 * Takes the user through the partitions one at a time, with a list of options and a submit button
 * for each. usePartitionSteps supplies the current partition, its selection and the functions that
 * change them, and receives a callback that closes the screen. As an overlay the screen draws its
 * own header, with a back button after the first step; the title is also merged into the
 * navigation's top bar, which serves the pushed form.
 */
import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useLayout } from '@/components/contexts/LayoutContext';
import { useRealm } from '@/components/contexts/RealmContext';
import {
  getPartitionTitle,
  PartitionSelect,
  useOptionPaging,
} from '@/components/forms/PartitionSelect';
import { useBackHandler } from '@/components/hooks/useBackHandler';
import { useOnMount } from '@/components/hooks/useOnMount';
import { BackButton } from '@/components/shell/BackButton';
import { ScreenWrapper } from '@/components/shell/ScreenWrapper';
import { Button } from '@/components/ui/Button';
import { ButtonRow } from '@/components/ui/ButtonRow';
import { getStatusBarHeight, StyleMetrics } from '@/components/ui/StyleMetrics';
import { VLKText } from '@/components/ui/VLKText';
import type { Screens } from '@/config/screens';
import { TestIDs } from '@/config/testIDs';
import { dismissOverlay, NavigationWrapper, type ScreenComponentProps } from '@/navigation';
import { navigation } from '@/platform/navigation';
import type { RealmTheme } from '@/services/realm';
import { setSeenPartitionSelect } from '@/services/seenPartitionSelect';
import { getLabel } from '@/services/translations';
import { usePartitionSteps } from './usePartitionSteps';

const FLASH_DELAY = 1000;

/** Lets the user choose their partitions, as an overlay after sign-in or pushed from the profile. */
export function Partitions({
  componentId,
  navigationType,
  partitionMappingKey,
}: ScreenComponentProps<typeof Screens.PARTITIONS>) {
  const styles = buildStyles(useRealm().theme);
  const isOverlay = navigationType === 'overlay';
  // Closing has to match the way the screen was opened: an overlay is dismissed, a pushed screen
  // is popped from its stack.
  const step = usePartitionSteps(partitionMappingKey, () =>
    isOverlay ? dismissOverlay(componentId) : NavigationWrapper.pop(componentId),
  );
  const scrollView = useFlashingScrollView();
  // Hooks have to run in the same order on each render, so they all stand above the early return,
  // and this one has to accept a missing step.
  const paging = useOptionPaging(step?.partition);
  const title = step && getPartitionTitle(step.partition);

  // Recorded on mount, so a user who leaves without choosing anything has also seen the selection.
  useOnMount(setSeenPartitionSelect);
  // Runs again when the step brings a new title; while there is no step, the top bar is left as it
  // is.
  useEffect(() => {
    if (title)
      navigation.mergeOptions(componentId, { topBar: { title: { text: title.toUpperCase() } } });
  }, [componentId, title]);

  if (!step) return null;
  const { partition, selection } = step;
  // An optional partition with nothing chosen reads "skip" and turns to "next" after the first
  // choice. With minOptions 2 and one choice, the button reads "next" but is disabled, as 1 < 2.
  // On the last step "save" replaces both labels.
  const canSkip = partition.minOptions === 0 && selection.length === 0;
  const nextLabel = canSkip ? 'skip' : 'next';

  // The key makes React mount fresh content for each partition, so the next list does not inherit
  // the scroll position of the previous one.
  return (
    <ScreenWrapper
      key={partition.mappingKey}
      componentId={componentId}
      testID={TestIDs.PARTITIONS_SCREEN}
    >
      <ScrollView ref={scrollView} indicatorStyle="white" {...paging}>
        <View style={[styles.column, styles.list]}>
          {isOverlay && (
            <Header
              componentId={componentId}
              prompt={title}
              onBack={step.isFirst ? undefined : step.back}
            />
          )}
          <PartitionSelect name={partition.name} value={selection} onChange={step.toggle} />
        </View>
      </ScrollView>
      <View style={[styles.column, styles.footer]}>
        <ButtonRow>
          <Button
            primary
            fullWidth
            text={getLabel(step.isLast ? 'save' : nextLabel)}
            disabled={selection.length < partition.minOptions}
            loading={step.isSubmitting}
            onPress={step.submit}
            testID={TestIDs.SUBMIT_BUTTON}
          />
        </ButtonRow>
      </View>
    </ScreenWrapper>
  );
}

interface HeaderProps {
  componentId: string;
  /** Says what to choose. */
  prompt?: string;
  /**
   * Left out on the first step, which also hides the back button.
   */
  onBack?: () => void;
}

function Header({ componentId, prompt, onBack }: HeaderProps) {
  const styles = buildStyles(useRealm().theme);
  const { languageAlignment } = useLayout();
  // Called even without onBack because a hook cannot be conditional. The header is rendered only
  // in the overlay, so a pushed screen registers no handler here.
  useBackHandler(componentId, onBack);
  return (
    <View style={styles.header}>
      <VLKText role="heading" style={styles.title}>
        {getLabel('partitions').toUpperCase()}
      </VLKText>
      <VLKText style={styles.prompt}>{prompt}</VLKText>
      {onBack && (
        <BackButton
          icon="ArrowLeft"
          iconWidth={16}
          iconHeight={16}
          hitSlop={StyleMetrics.HIT_SLOP}
          languageAlignment={languageAlignment}
          onPress={onBack}
          style={styles.back}
          testID={TestIDs.BACK_BUTTON}
        />
      )}
    </View>
  );
}

/** Hints, shortly after mounting, that the list scrolls. */
function useFlashingScrollView() {
  const scrollView = useRef<ScrollView>(null);
  // The empty dependency list ties the hint to the mounting of the screen, not to each partition.
  // The optional call covers a list that is not rendered when the timer fires, and the cleanup
  // cancels the timer if the screen closes first.
  useEffect(() => {
    const timer = setTimeout(() => scrollView.current?.flashScrollIndicators(), FLASH_DELAY);
    return () => clearTimeout(timer);
  }, []);
  return scrollView;
}

const { FONT_SIZE, GUTTER, GUTTER_SMALL } = StyleMetrics;

/**
 * The list's top padding belongs to the scrolled content: options start below the status and top
 * bars but can move up through that space. The back button is positioned absolutely so that it
 * does not push the centred title aside, and start places it according to the layout direction.
 */
const buildStyles = ({ fonts }: RealmTheme) =>
  StyleSheet.create({
    column: {
      width: '100%',
      maxWidth: StyleMetrics.MAX_TABLET_CONTENT_WIDTH,
      alignSelf: 'center',
      paddingHorizontal: GUTTER,
    },
    list: { paddingTop: getStatusBarHeight() + StyleMetrics.TOP_BAR_HEIGHT },
    footer: { paddingTop: GUTTER_SMALL, paddingBottom: StyleMetrics.BOTTOM_SPACE_HEIGHT },
    header: { justifyContent: 'center', marginBottom: GUTTER },
    title: {
      color: StyleMetrics.WHITE_COLOR,
      fontFamily: fonts.primaryName,
      fontSize: FONT_SIZE,
      lineHeight: 1.5 * FONT_SIZE,
      textAlign: 'center',
    },
    prompt: {
      color: StyleMetrics.WHITE_COLOR,
      fontFamily: fonts.secondaryName,
      fontSize: StyleMetrics.FONT_SIZE_SMALL,
      textAlign: 'center',
    },
    back: { position: 'absolute', start: 0, padding: 6, paddingBottom: 6 },
  });
