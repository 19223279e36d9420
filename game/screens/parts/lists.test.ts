import { beforeEach, expect, test } from 'vitest';
import { onError } from '../../../engine/errors.ts';
import { Label } from '../../../engine/label.ts';
import { Node } from '../../../engine/node.ts';
import { type NodeData, offerComponents, Prefab } from '../../../engine/prefab.ts';
import { stage } from '../../../engine/stage.ts';
import { fingers } from '../../../engine/touch.ts';
import { PageView } from '../../../engine/widgets/index.ts';
import { GridListItem } from './GridListItem.ts';
import { GridListView, ListType, StartAxisType } from './GridListView.ts';
import { MyPageView } from './MyPageView.ts';
import { MyPageView_pageItem } from './MyPageView_pageItem.ts';
import { MyPageView_pageNumItem } from './MyPageView_pageNumItem.ts';

class Row extends GridListItem<string> {
  override dataChanged(): void {
    this.node.name = this.data!;
  }
}

/** Collects the entries that it shows. */
class Page extends MyPageView_pageItem<number> {
  shown: number[] = [];
  #list: readonly number[] = [];
  override updateData(list: readonly number[], index: number, count: number, inPage: number): void {
    super.updateData(list, index, count, inPage);
    [this.#list, this.shown] = [list, []];
    this.createItem();
  }
  override initItem(place: number): void {
    this.shown.push(this.#list[this._index * 6 + place]!);
  }
}
offerComponents({ Row, Page, GridListView, MyPageView });

const SIZE = { width: 600, height: 400 };

async function show(component: string, set: object, scroller: string, item: NodeData): Promise<Node> {
  const content = { name: 'content', ...SIZE, anchorY: 1, y: 200 };
  const prefab = await Prefab.load({
    name: 'list',
    ...SIZE,
    components: [
      { type: scroller, set: scroller === 'ScrollView' ? { vertical: true } : {} },
      { type: component, set: { ...set } },
    ],
    children: [content, item],
  });
  return stage.root.add(prefab.build());
}
const play = (seconds: number) => {
  for (let t = 0; t < Math.round(seconds * 60); t++) stage.step(1 / 60);
};

beforeEach(() => {
  stage.reset();
  onError(error => {
    throw error;
  });
});

test('a long list has nodes only for what can be seen, in rows from the top', async () => {
  const item = { name: 'item', width: 180, height: 90, components: [{ type: 'Row' }] };
  const set = { GridListItem: { node: 'item' }, type: 1, spaceX: 20, spaceY: 10 };
  const list = (await show('GridListView', set, 'ScrollView', item)).get(GridListView)!;
  const words = Array.from({ length: 1000 }, (_, i) => `${i}`);
  list.setData(words);
  play(0.1);
  expect(list.itemList.map(node => node.name)).toEqual(words.slice(0, 12));
  const [first, second, , fourth] = list.itemList as [Node, Node, Node, Node];
  expect([second.x - first.x, first.y - fourth.y, first.worldBox().y + 90]).toEqual([200, 100, 667 + 200]);

  const nodes = stage.alive().nodes;
  list.scrollView.scrollTo({ y: 5030 });
  play(0.1);
  expect([list.itemList[0]!.name, list.itemList.length, stage.alive().nodes]).toEqual(['150', 15, nodes + 3]);
  list.changeItem(151, 'new');
  list.changeItem(1000, 'too far');
  expect([list.itemList[1]!.name, list.getListData().length]).toEqual(['new', 1000]);
  list.setData(['only']);
  play(0.1);
  expect(list.itemList.map(node => node.name)).toEqual(['only']);
});

test('a grid can fill column by column', async () => {
  const item = { name: 'item', width: 180, height: 90, components: [{ type: 'Row' }] };
  const set = { GridListItem: { node: 'item' }, type: ListType.Grid, startAxis: StartAxisType.Vertical };
  const list = (await show('GridListView', set, 'ScrollView', item)).get(GridListView)!;
  list.setData(['a', 'b', 'c', 'd', 'e']); // three columns, two rows
  play(0.1);
  const [a, b, c] = list.itemList as [Node, Node, Node];
  expect([list.itemList.length, a.x === b.x, a.y === c.y, c.x - a.x]).toEqual([5, true, true, 180]);
});

test('a row of numbers follows the pages and leads to them', async () => {
  const set = { pageItemNode: { node: 'page' }, showPageNumFlag: true, createPageNumMaxCount: 3 };
  const node = await show('MyPageView', set, 'PageView', { name: 'page', ...SIZE, components: [{ type: 'Page' }] });
  const view = node.get(MyPageView)!;
  const number = Object.assign(new Node('number'), { width: 50, height: 50 });
  number.put(new Label());
  number.put(new MyPageView_pageNumItem());
  view.pageNumItemNode = number;
  view.pageNumNode = stage.root.add(new Node('numbers'));
  const numbers = () => view.pageNumNode!.children.map(item => item.get(Label)!.text);
  view.setDataByLevel(
    Array.from({ length: 70 }, (_, i) => i),
    25,
  );
  play(0.1);
  expect(numbers()).toEqual(['4', '5', '6']);
  const { x, y } = view.pageNumNode.children[2]!.worldPosition;
  fingers.start(stage.root, 1, { x, y });
  fingers.end(1);
  play(0.1);
  expect([node.get(PageView)!.page, numbers()]).toEqual([5, ['5', '6', '7']]);
});

test('pages open where the player is, turn by hand, and leaf by ten and round', async () => {
  const set = { pageItemNode: { node: 'page' } };
  const node = await show('MyPageView', set, 'PageView', { name: 'page', ...SIZE, components: [{ type: 'Page' }] });
  const view = node.get(MyPageView)!;
  const list = Array.from({ length: 70 }, (_, i) => -i - 1);
  const open = () => {
    const page = node.get(PageView)!.page;
    return view.getPages().find(filled => filled.get(Page)!.getPageIndex() === page)!;
  };
  view.setDataByLevel(list, 70); // on the last of 12
  play(0.5);
  expect([open().get(Page)!.shown, Math.round(open().worldPosition.x)]).toEqual([[-67, -68, -69, -70], 375]);

  view.nextTenPage();
  play(1);
  expect(open().get(Page)!.shown).toEqual(list.slice(0, 6));
  fingers.start(stage.root, 1, { x: 600, y: 667 });
  fingers.move(1, { x: 560, y: 667 });
  fingers.move(1, { x: 200, y: 667 });
  expect(view.isScroll()).toBe(true);
  view.nextTenPage(); // not now
  fingers.end(1);
  play(1);
  expect([open().get(Page)!.shown[0], view.isScroll(), view.getPages().length]).toEqual([-7, false, 3]);
  view.previousTenPage();
  play(1);
  expect(open().get(Page)!.getPageIndex()).toBe(11);
});
