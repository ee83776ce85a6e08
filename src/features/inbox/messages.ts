import { loginStore } from '../../core/stores/loginStore';
import { asFlag, asNumber, asRecord, asRecords, asText } from '../../network/readAnswer';

export type BoardId = string | number;

/** A conversation with the service, as the inbox lists it. */
export interface MessageBoard {
  messageBoardId: BoardId;
  fromUser: string;
  subject: string;
  /** The newest post, and when it came: "2026-12-25T14:05:00". */
  lastMessage: string;
  lastMessageDateTime: string;
  unreadMsg: number;
  /** It takes no replies. */
  isReadOnly: boolean;
}

/** The conversations whose newest post came on one day. */
export interface MessageDateGroup {
  onDate: string;
  messageBoardLists: MessageBoard[];
}

export interface MessagePost {
  fromUser: string;
  messageBoardPost: string;
  messageDateTime: string;
}

export interface MessagePage {
  groups: MessageDateGroup[];
  /** Conversations on a page, and in all. */
  limit: number;
  total: number;
}

const readBoard = (board: Record<string, unknown>): MessageBoard[] => {
  const { messageBoardId } = board;
  if (typeof messageBoardId !== 'string' && typeof messageBoardId !== 'number') return [];
  return [
    {
      messageBoardId,
      fromUser: asText(board.fromUser),
      subject: asText(board.subject),
      lastMessage: asText(board.lastMessage),
      lastMessageDateTime: asText(board.lastMessageDateTime),
      unreadMsg: asNumber(board.unreadMsg) ?? 0,
      isReadOnly: asFlag(board.isReadOnly),
    },
  ];
};

export const readGroups = (groups: unknown): MessageDateGroup[] =>
  asRecords(groups).map(({ onDate, messageBoardLists }) => ({
    onDate: asText(onDate),
    messageBoardLists: asRecords(messageBoardLists).flatMap(readBoard),
  }));

export function readPage(data: unknown): MessagePage {
  const { messageGroupByDateLists, limit, numberOfMessage } = asRecord(data);
  const groups = readGroups(messageGroupByDateLists);
  return { groups, limit: asNumber(limit) || 10, total: asNumber(numberOfMessage) ?? countBoards(groups) };
}

/** The newest post comes first. */
export const readPosts = (data: unknown): MessagePost[] =>
  asRecords(data).map(post => ({
    fromUser: asText(post.fromUser),
    messageBoardPost: asText(post.messageBoardPost),
    messageDateTime: asText(post.messageDateTime),
  }));

export const countBoards = (groups: MessageDateGroup[]): number =>
  groups.reduce((sum, { messageBoardLists }) => sum + messageBoardLists.length, 0);

export const isOwn = ({ fromUser }: { fromUser: string }): boolean => fromUser === loginStore.telephone;

/** Hours and minutes of "2026-12-25T14:05:00". */
export const timeOf = (dateTime: string): string => dateTime.split('T')[1]?.slice(0, 5) ?? '';
