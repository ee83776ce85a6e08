import { observer } from 'mobx-react-lite';
import { MessageBar } from '../../components/MessageBar';
import type { Thread } from '../../features/inbox/thread';

/** Where the reply is written. Its text stays until it has been posted. */
export const ReplyBar = observer(function ReplyBar({ thread, send }: { thread: Thread; send: () => void }) {
  const type = (text: string) => {
    thread.typed = text;
  };
  return <MessageBar text={thread.typed} change={type} send={send} isSending={thread.isSending} />;
});
