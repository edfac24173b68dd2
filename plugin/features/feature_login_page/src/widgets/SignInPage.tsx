import type { ReactNode } from 'react';
import { useLoginNavigation } from '../app/useLoginNavigation';
import { useToolbar } from '../app/useToolbar';
import { CorvBackButton } from './CorvBackButton';
import { CorvPageBackground } from './CorvPageBackground';
import { KeyboardDismissView } from './KeyboardDismissView';
import { WelcomeBlock } from './WelcomeBlock';

/** A page above the first one: the way back and the greeting, then what it is for. */
export function SignInPage({ children }: { children: ReactNode }) {
  useToolbar(false);
  const navigation = useLoginNavigation();
  return (
    <KeyboardDismissView>
      <CorvPageBackground>
        <CorvBackButton onClick={() => navigation.goBack()} />
        <WelcomeBlock />
        {children}
      </CorvPageBackground>
    </KeyboardDismissView>
  );
}
