import { useState } from 'react';
import { ValidationNoLogin } from '../../components/overlays/ValidationNoLogin';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import { routerSignUp } from './routerSignUp';

/** Stops a guest at what needs an account, and leads to one. The screen draws `signInPrompt` anywhere. */
export function useSignInPrompt() {
  const [isAsking, setIsAsking] = useState(false);
  const close = () => setIsAsking(false);
  const closeAnd = (next: () => void) => () => {
    close();
    next();
  };
  const signInPrompt = (
    <ValidationNoLogin
      verificationVisible={isAsking}
      verificationClose={close}
      actionYes={closeAnd(() => void routerSignUp())}
      actionNo={closeAnd(() => RouterDirector('SIGN_IN'))}
    />
  );
  return { askToSignIn: () => setIsAsking(true), signInPrompt };
}
