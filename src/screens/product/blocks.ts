import type { ScrollView, View } from 'react-native';
import { logError } from '@/base/errorLog';

export type BlockName =
  'top' | 'twin' | 'place' | 'days' | 'personal' | 'card' | 'details' | 'offers' | 'reviews' | 'more';

/** What stays in sight above a block. */
const MARGIN = 30;

/** The parts of the page that it can scroll to. They are measured when it does, so nothing above may shift them. */
export class PageBlocks {
  private scroller: ScrollView | null = null;
  private content: View | null = null;
  private readonly views = new Map<BlockName, View>();

  keepScroller = (scroller: ScrollView | null): void => {
    this.scroller = scroller;
  };

  keepContent = (content: View | null): void => {
    this.content = content;
  };

  keep = (name: BlockName, view: View | null): void => {
    if (view) this.views.set(name, view);
    else this.views.delete(name);
  };

  /** Brings a block into view; one that is not on the page leaves it where it stands. */
  show = (name: BlockName): void => {
    if (name === 'top') {
      this.scroller?.scrollTo({ y: 0, animated: true });
      return;
    }
    const view = this.views.get(name);
    if (!view || !this.content) return;
    view.measureLayout(
      this.content,
      (_, top) => this.scroller?.scrollTo({ y: Math.max(top - MARGIN, 0), animated: true }),
      () => logError(`PDP:${name}`, new Error('the block could not be measured')),
    );
  };
}
