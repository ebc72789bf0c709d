import { SectionImage } from 'content/media';
import { PodSection, SectionText } from 'content/pod';
import { Card } from 'design/cards';
import { ChevronRight, ThemedIcon } from 'design/icons';
import { themed, useIsFontScaled, useThemedStyles } from 'design/theme';
import { ScreenNames } from 'helpers/screens';
import type { PropsWithChildren } from 'react';
import { View } from 'react-native';

type Props = {
  sectionKey: string;
  isDone: boolean;
  analyticsElement?: string;
  onPress?: () => void;
};

const ticks = `${ScreenNames.CORV_RESUME_FEATURE_ONBOARDING_SET_UP}.pod`;

/** Renders one task of the checklist. A press on an open task opens the screen for it. */
export function TaskTile(task: Props) {
  const styles = useThemedStyles(createStyles);
  const isFontScaled = useIsFontScaled();
  const { sectionKey, isDone } = task;

  return (
    <FeatureContainer {...task}>
      <PodSection sectionKey={sectionKey} style={styles.row}>
        {!isFontScaled && (
          <SectionImage
            mediaKey={`${ticks}.${isDone ? 'tickCircle' : 'inActiveTickCircle'}`}
            style={styles.tick}
          />
        )}
        <View style={styles.words}>
          <SectionText component="heading" type="body1" />
          <SectionText component={isDone ? 'body' : 'sub_heading'} type="body2" bold={isDone} />
        </View>
        {!isDone && <ThemedIcon Icon={ChevronRight} size={32} />}
      </PodSection>
    </FeatureContainer>
  );
}

function FeatureContainer({ sectionKey, isDone, ...card }: PropsWithChildren<Props>) {
  const styles = useThemedStyles(createStyles);
  return isDone ? (
    <View accessible style={styles.done}>
      {card.children}
    </View>
  ) : (
    <Card {...card} noPadding style={styles.open} testID={`task-${sectionKey}-card`} />
  );
}

const createStyles = themed(({ borders, colors, spacing }) => ({
  done: {
    borderWidth: 1,
    borderColor: colors.listDivider,
    borderRadius: borders.borderRadius.regular,
  },
  open: { flexGrow: 0, flexBasis: 'auto' },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.m, padding: spacing.m },
  tick: { width: 32, height: 32 },
  words: { flex: 1, gap: spacing.xs },
}));
