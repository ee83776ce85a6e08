import { loginStore } from '../../core/stores/loginStore';
import {
  asFlag,
  asId,
  asNumber,
  asRecord,
  asText,
  known,
  listOf,
  type Reader,
  recordOf,
} from '../../network/readAnswer';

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

const readBoard = recordOf<MessageBoard>({
  messageBoardId: known(asId),
  fromUser: asText,
  subject: asText,
  lastMessage: asText,
  lastMessageDateTime: asText,
  unreadMsg: sent => asNumber(sent) ?? 0,
  isReadOnly: asFlag,
});

export const readGroups = listOf(recordOf<MessageDateGroup>({ onDate: asText, messageBoardLists: listOf(readBoard) }));

/** A first page that counts conversations but brings none says nothing; where there are none, their list may be missing. */
export const readPage =
  (pageNumber: number): Reader<MessagePage> =>
  sent => {
    const { messageGroupByDateLists, limit, numberOfMessage } = asRecord(sent);
    const groups = readGroups(messageGroupByDateLists ?? (asNumber(numberOfMessage) === 0 ? [] : undefined));
    if (!groups) return undefined;
    const count = countBoards(groups);
    const total = asNumber(numberOfMessage) ?? count;
    if (pageNumber === 1 && total > 0 && count === 0) return undefined;
    return { groups, limit: asNumber(limit) || 10, total };
  };

const readPost = recordOf<MessagePost>({ fromUser: asText, messageBoardPost: asText, messageDateTime: asText });

/** The newest post comes first. A conversation has at least one. */
export const readPosts: Reader<MessagePost[]> = sent => {
  const posts = listOf(readPost)(sent);
  return posts?.length ? posts : undefined;
};

export const countBoards = (groups: MessageDateGroup[]): number =>
  groups.reduce((sum, { messageBoardLists }) => sum + messageBoardLists.length, 0);

export const isOwn = ({ fromUser }: { fromUser: string }): boolean => fromUser === loginStore.telephone;

/** "14:05:00" of "2026-12-25T14:05:00". */
export const timeOf = (dateTime: string): string => dateTime.split('T')[1] ?? '';
