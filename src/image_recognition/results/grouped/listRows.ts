import { ResultType } from '@/image_recognition/state/enums/results';
import type {
  ResultGroup,
  ResultNode,
} from '@/image_recognition/state/results/grouping/ResultGroup';
import type { ResultItem } from '@/image_recognition/state/results/ResultItem';

export interface GroupedRow {
  key: string;
  node: ResultGroup | ResultItem;
}

/** The tree as the rows of a list: each group before what it holds. */
export const listRows = (nodes: readonly ResultNode[], path = ''): GroupedRow[] =>
  nodes.flatMap((node, index) => {
    if (node.type !== ResultType.GROUP) {
      // Products without an EAN can't be told apart.
      return [{ key: `${path}/${node.name}${node.ean || index}`, node }];
    }
    const key = `${path}/${node.id}`;
    return [{ key, node }, ...listRows(node.children, key)];
  });
