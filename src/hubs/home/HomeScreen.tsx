import { Hero, useHeroData } from 'content/hero';
import { useAppSelector } from 'core/store';
import { selectUserConsents } from 'core/store/userSlice';
import { ComingSoonScreen } from 'design/navigation';
import { StyleSheet } from 'react-native';

export function HomeScreen() {
  const { adobeTargetConsent } = useAppSelector(selectUserConsents);
  const { data: hero, userHasPreactiveLumira } = useHeroData({ adobeTargetConsent });

  return (
    <ComingSoonScreen
      title="Home"
      hero={
        <Hero
          screen="homescreen"
          heroData={hero.data}
          heroCustomerId={hero.kovaV2HeroKey}
          isPreactiveLumira={userHasPreactiveLumira}
          containerStyle={styles.hero}
        />
      }
    />
  );
}

const styles = StyleSheet.create({ hero: { flexGrow: 1 } });
