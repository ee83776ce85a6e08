import { useState } from 'react';
import { VerificationPIN } from '../../components/overlays/VerificationPIN';
import { tell } from '../../core/dialogs';
import { whileLoading } from '../../core/overlays/whileLoading';
import { postAPI } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';

/** Asks the server for a way to make a PIN; it answers with a message. */
async function requestPin(): Promise<void> {
  const answer = await whileLoading(postAPI(Endpoints.REQUEST_PIN), 'loading_request');
  if (answer.kind === 'answer') tell(answer.message);
}

/** Offers a PIN to whoever needs one and has none. The screen draws `pinQuestion`. */
export function usePinQuestion() {
  const [isAsking, setIsAsking] = useState(false);
  const close = () => setIsAsking(false);
  const pinQuestion = (
    <VerificationPIN
      verificationVisible={isAsking}
      verificationClose={close}
      actionNo={close}
      actionYes={() => {
        close();
        void requestPin();
      }}
    />
  );
  return { offerPin: () => setIsAsking(true), pinQuestion };
}
