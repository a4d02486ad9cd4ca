/*
 * Shows consent fields in a modal card and collects a yes or no for each question. The answers
 * start from the fields' defaults and live in the card's state, while each row only displays a
 * value and reports changes by field name. Submitting hands all answers to the caller and then
 * closes the card; closing it any other way hands over nothing. A ref shared by both paths stops a
 * submission once closing has begun.
 */
import { useRef, useState } from 'react';
import { Keyboard, ScrollView, StyleSheet, View } from 'react-native';
import type { ConsentPromptField } from '@/api/authentication';
import { useRealm } from '@/components/contexts/RealmContext';
import { useBackHandler } from '@/components/hooks/useBackHandler';
import { useOnMount } from '@/components/hooks/useOnMount';
import { Markdown } from '@/components/shell/Markdown';
import { Button } from '@/components/ui/Button';
import { ButtonRow } from '@/components/ui/ButtonRow';
import { Icon } from '@/components/ui/Icon';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { Switch } from '@/components/ui/Switch';
import { Touchable } from '@/components/ui/Touchable';
import { VLKText } from '@/components/ui/VLKText';
import { TestIDs } from '@/config/testIDs';
import { dismissModal } from '@/navigation';
import { Analytics, AnalyticsEvents } from '@/services/analytics';
import type { RealmTheme } from '@/services/realm';
import { getLabel } from '@/services/translations';
import { isTablet } from '@/services/utilities';
import type { ConsentValue } from '@/store/authentication/types';

/**
 * Only these fields get an entry in the answers; other fields are shown as text.
 */
const isQuestion = ({ fieldType }: ConsentPromptField) => fieldType === 'BINARY_CHOICE';

/** Questions of the same name share the answer of the first. */
const getDefaultAnswers = (fields: ConsentPromptField[]): ConsentValue[] =>
  fields
    .filter(isQuestion)
    .filter((field, i, all) => all.findIndex(other => other.fieldName === field.fieldName) === i)
    .map(field => ({ ...field, value: field.defaultValue !== 'false' }));

interface Props {
  /** The id of the modal, which the card dismisses. */
  componentId: string;
  /**
   * Must be complete when the card mounts, because the answers are derived from the first value
   * only.
   */
  fields: ConsentPromptField[];
  /** The fields could not be loaded. */
  hasFailed?: boolean;
  /** Called at most once. */
  onSubmit: (answers: ConsentValue[]) => void;
}

/** The whole consent pop-up of both sign-in generations. */
export function ConsentCard({ componentId, fields, hasFailed, onSubmit }: Props) {
  const styles = buildStyles(useRealm().theme);
  // The initialiser runs on the first render only, so later renders keep what the user has chosen.
  // A switch starts off only if its default is the string 'false'; a missing default starts it on.
  const [answers, setAnswers] = useState(() => getDefaultAnswers(fields));
  // A ref changes at once, whereas state would still hold the old value for a second tap that
  // arrives before the next render.
  const isClosing = useRef(false);
  // The length check is needed because every() is true for an empty list, which would allow
  // submitting when no question was loaded. A required question that is off blocks the button; an
  // optional one may stay off.
  const canSubmit =
    answers.length > 0 && answers.every(({ required, value }) => value || required !== true);

  // Shared by the close button, the back action and submit.
  const close = () => {
    // Set before the dismissal, since the card can still receive taps while the modal goes away.
    isClosing.current = true;
    dismissModal(componentId);
  };
  const submit = () => {
    // Keeps the promise that onSubmit is called at most once, and ignores a tap on submit after
    // the card was closed.
    if (isClosing.current) return;
    // Comes before closing: if the callback throws, the card stays open, the ref stays false and
    // the user can try again.
    onSubmit(answers);
    Analytics.track(AnalyticsEvents.SignupEvents.TERMS_ACCEPTED);
    close();
  };
  // Answers are unique by name, so one entry changes and every row with that name shows the new
  // value. The updater form builds on the latest answers, so two quick changes are both kept.
  const setAnswer = (name: string, value: boolean) =>
    setAnswers(all => all.map(other => (other.fieldName === name ? { ...other, value } : other)));

  // A keyboard left open by the form underneath would cover part of the card.
  useOnMount(() => Keyboard.dismiss());
  useBackHandler(componentId, close);

  return (
    <View style={styles.screen}>
      <View role="dialog" aria-modal aria-label={getLabel('termsOfUse')} style={styles.card}>
        <View style={styles.header}>
          <VLKText role="heading" style={styles.title} testID={TestIDs.TERMS_OF_USE_TEXT}>
            {getLabel('termsOfUse')}
          </VLKText>
          <Touchable
            onPress={close}
            hitSlop={StyleMetrics.HIT_SLOP_BIG}
            accessibilityRole="button"
            accessibilityLabel={getLabel('close')}
            testID={TestIDs.CLOSE}
          >
            <Icon
              icon="Close"
              fill={StyleMetrics.BLACK_COLOR}
              width={StyleMetrics.FONT_SIZE}
              height={StyleMetrics.FONT_SIZE}
            />
          </Touchable>
        </View>
        <ScrollView style={styles.list} testID={TestIDs.CONSENT_CONTAINER}>
          {hasFailed && (
            <VLKText role="alert" style={styles.failure}>
              {getLabel('sorrySomethingWentWrong')}
            </VLKText>
          )}
          {fields.map((field, index) => (
            <ConsentRow
              // biome-ignore lint/suspicious/noArrayIndexKey: field names can repeat
              key={index}
              componentId={componentId}
              field={field}
              value={answers.find(({ fieldName }) => fieldName === field.fieldName)?.value}
              onChange={setAnswer}
            />
          ))}
        </ScrollView>
        <ButtonRow style={[styles.buttons, !canSubmit && styles.disabled]}>
          <Button
            primary
            fullWidth
            text={getLabel('submit')}
            disabled={!canSubmit}
            onPress={submit}
            testID={TestIDs.CONSENT_SUBMIT_BUTTON}
          />
        </ButtonRow>
      </View>
    </View>
  );
}

interface RowProps {
  componentId: string;
  field: ConsentPromptField;
  /** Undefined for a field without a switch. */
  value?: boolean;
  onChange: (fieldName: string, value: boolean) => void;
}

/**
 * Shows a field's Markdown text and, for a field with an answer, its switch. The row holds no
 * state: a change goes up to setAnswer and comes back as a new value.
 */
function ConsentRow({ componentId, field, value, onChange }: RowProps) {
  const styles = buildStyles(useRealm().theme);
  // An empty text falls back to the label too, which ?? would not do.
  const text = field.text || field.label;
  // A field with 'checkbox' in its name gets the required mark even if it is no question. Its
  // switch still depends on an answer of that name, which only questions create.
  const isSwitchRow = isQuestion(field) || field.fieldName.includes('checkbox');
  return (
    <View style={styles.row}>
      <View style={styles.text} testID={TestIDs.CONSENT_MARKDOWN_CONTAINER}>
        {!!text && (
          <Markdown componentId={componentId} style={markdownStyles}>
            {text}
          </Markdown>
        )}
        {isSwitchRow && field.required && (
          <VLKText style={styles.required} testID={TestIDs.CONSENT_ROW_REQUIRED}>
            {getLabel('requiredField')}
          </VLKText>
        )}
      </View>
      {isSwitchRow && value !== undefined && (
        <Switch
          id={field.fieldName}
          value={value}
          onChange={onChange}
          // Markdown links are read as their text.
          label={text.replace(/\[(.*?)\]\(.*?\)/g, '$1')}
          testID={`${TestIDs.CONSENT_ROW_CHECKBOX}_${field.fieldName.toUpperCase()}`}
        />
      )}
    </View>
  );
}

const { BLACK_COLOR, FONT_SIZE_SMALL, GUTTER, GUTTER_SMALL } = StyleMetrics;

/**
 * Needs no realm font, so it can be a constant that the Markdown styles and the failure message
 * share.
 */
const smallText = {
  color: BLACK_COLOR,
  fontSize: FONT_SIZE_SMALL,
  lineHeight: 1.4 * FONT_SIZE_SMALL,
};
const markdownStyles = { body: smallText, paragraph: { ...smallText, marginVertical: 2 } };

/**
 * The list's flexGrow of 0 lets the card be as short as its content. Once the card reaches 70% of
 * the screen, the list scrolls while the header and button stay in place.
 */
const buildStyles = ({ fonts }: RealmTheme) =>
  StyleSheet.create({
    screen: { flex: 1, alignItems: 'center', justifyContent: 'center' },
    card: {
      width: isTablet ? '50%' : '90%',
      maxHeight: '70%',
      paddingHorizontal: GUTTER,
      borderRadius: 5,
      backgroundColor: StyleMetrics.WHITE_COLOR,
    },
    header: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      paddingVertical: GUTTER_SMALL,
    },
    title: {
      flexShrink: 1,
      color: BLACK_COLOR,
      fontFamily: fonts.secondaryBoldName,
      fontSize: StyleMetrics.FONT_SIZE_TITLE,
    },
    list: { flexGrow: 0 },
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: GUTTER,
      paddingVertical: GUTTER_SMALL,
      borderTopWidth: StyleSheet.hairlineWidth,
      borderColor: StyleMetrics.DISABLED_BUTTON_COLOR,
    },
    text: { flex: 1 },
    failure: { ...smallText, fontFamily: fonts.secondaryName, marginVertical: GUTTER_SMALL },
    required: {
      alignSelf: 'flex-start',
      color: StyleMetrics.DARK_RED_COLOR,
      fontFamily: fonts.secondaryName,
      fontSize: StyleMetrics.FONT_SIZE_SMALLER,
    },
    buttons: { marginTop: GUTTER_SMALL },
    // On white, the dark colour of a disabled button looks like that of a main one.
    disabled: { opacity: 0.3 },
  });
