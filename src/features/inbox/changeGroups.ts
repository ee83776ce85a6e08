import type { BoardId, MessageBoard, MessageDateGroup } from './messages';

const instant = ({ lastMessageDateTime }: MessageBoard) => Date.parse(lastMessageDateTime) || 0;

const isSame = (one: MessageBoard, other: MessageBoard) =>
  (Object.keys(one) as (keyof MessageBoard)[]).every(field => one[field] === other[field]);

const boardsOf = (groups: MessageDateGroup[]) => groups.flatMap(({ messageBoardLists }) => messageBoardLists);
const idsOf = (groups: MessageDateGroup[]) => boardsOf(groups).map(({ messageBoardId }) => messageBoardId);

/** Puts a page into the list: each conversation stands once, where its newest post belongs; the newest day first. */
export function mergePage(known: MessageDateGroup[], page: MessageDateGroup[]): MessageDateGroup[] {
  const entries = new Map<BoardId, { onDate: string; board: MessageBoard }>();
  for (const { onDate, messageBoardLists } of [...known, ...page]) {
    for (const board of messageBoardLists) {
      const earlier = entries.get(board.messageBoardId)?.board;
      // What hasn't changed stays the same object, so that its card isn't drawn again.
      entries.set(board.messageBoardId, { onDate, board: earlier && isSame(earlier, board) ? earlier : board });
    }
  }
  const groups = new Map<string, MessageBoard[]>();
  for (const { onDate, board } of [...entries.values()].sort(
    (one, other) => instant(other.board) - instant(one.board),
  )) {
    const group = groups.get(onDate);
    if (group) group.push(board);
    else groups.set(onDate, [board]);
  }
  return [...groups].map(([onDate, messageBoardLists]) => ({ onDate, messageBoardLists }));
}

/** The newest page alone, for a list that starts over. */
export function startOver(known: MessageDateGroup[], page: MessageDateGroup[]): MessageDateGroup[] {
  const ids = new Set(idsOf(page));
  const gone = new Set(idsOf(known).filter(id => !ids.has(id)));
  return mergePage(withoutBoards(known, gone), page);
}

/**
 * Whether the newest page reaches down to something known that is as it was. Otherwise more has come in than a page
 * holds, and a conversation might be missing between the two.
 */
export function touches(known: MessageDateGroup[], page: MessageDateGroup[]): boolean {
  const times = new Map(boardsOf(known).map(board => [board.messageBoardId, board.lastMessageDateTime]));
  return boardsOf(page).some(
    ({ messageBoardId, lastMessageDateTime }) => times.get(messageBoardId) === lastMessageDateTime,
  );
}

export const withoutBoards = (groups: MessageDateGroup[], ids: ReadonlySet<BoardId>) =>
  groups
    .map(({ onDate, messageBoardLists }) => ({
      onDate,
      messageBoardLists: messageBoardLists.filter(({ messageBoardId }) => !ids.has(messageBoardId)),
    }))
    .filter(({ messageBoardLists }) => messageBoardLists.length > 0);
