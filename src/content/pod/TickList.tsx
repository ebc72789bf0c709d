/*
 * Lays out the sections of a pod as rows, with an optional icon before each heading. PodSections
 * chooses the sections and provides each one as context, which is where SectionText gets the
 * heading, so the render function needs only the key and the first button's accessible title.
 */
import type { ContentSection } from 'core/content';
import { type IconDrawing, ThemedIcon, TickInCircle } from 'design/icons';
import { themed, useThemedStyles } from 'design/theme';
import { PodSections } from './PodSections';
import { SectionText } from './SectionText';

/**
 * Leaving out `icon` gives the default tick, because a default value replaces undefined but not
 * null.
 */
type Props = {
  filter?: (section: ContentSection) => boolean;
  /** Null for a list without icons. */
  icon?: IconDrawing | null;
};

/** Renders the headings of the pod's sections as a list with ticks. */
export function TickList({ filter, icon = TickInCircle }: Props) {
  const styles = useThemedStyles(createStyles);
  return (
    <PodSections filter={filter} sectionStyle={styles.row}>
      {({ key, cta }) => (
        <>
          {icon && (
            <ThemedIcon
              Icon={icon}
              size={24}
              viewStyle={styles.icon}
              testID={`tick-list-icon-${key}`}
            />
          )}
          <SectionText
            component="heading"
            type="body2"
            accessibilityLabel={cta?.[0]?.accessible_title}
            style={styles.text}
            testID={`tick-list-text-${key}`}
          />
        </>
      )}
    </PodSections>
  );
}

/**
 * `flex: 1` gives the text the width that the icon leaves over.
 */
const createStyles = themed(({ spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center', width: '100%', marginVertical: spacing.sm },
  icon: { alignSelf: 'center' },
  text: { flex: 1, marginHorizontal: spacing.m },
}));
