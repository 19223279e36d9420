import type { Node } from '../../../engine/node.ts';
import { copy } from '../../../engine/prefab.ts';
import { tween } from '../../../engine/tween.ts';
import { type Click, Layout } from '../../../engine/widgets/index.ts';
import type { RowOf, Table } from '../../data/jsonName.ts';
import { myJsonCtl } from '../../data/myJsonCtl.ts';
import { TaskCtl } from '../../data/TaskCtl.ts';
import { ManageCtl } from '../../ManageCtl.ts';
import { MyConstans } from '../../SdkConfig.ts';
import { loadPatiently } from '../../services/patience.ts';
import { levelPopup } from '../levelPopup.ts';
import { popup_taskItemNode } from './popup_taskItemNode.ts';
import { openTasks, type ShownTask } from './waiting.ts';

const { TaskKind } = MyConstans;
const SLIDE_SECONDS = 0.3;

async function findTasks(): Promise<Table<RowOf<'task'>>> {
  const tasks = await myJsonCtl.getJson('task');
  if (!tasks) throw new Error('no table "task"');
  return tasks;
}

/** The tasks that there are to reach, and what they bring. */
export class popup_taskView extends levelPopup {
  #tasks: Table<RowOf<'task'>> | undefined;

  override onLoad(): void {
    super.onLoad();
    this.named('taskItemNode').active = false;
    this.hear('getTaskDone', this.ongetTaskDone);
    this.hear('doneInGameTask', this.#refill);
    this.named('content').on('resized', () => this.#fit());
  }

  override async start(): Promise<void> {
    this.#fit();
    const tasks = await loadPatiently(findTasks, () => this.node.valid).catch(() => undefined);
    ManageCtl.gameData.catchUpAll();
    // Tasks that were reached on another phone, or by other rules, count as well.
    for (const kind of [TaskKind.mainLv, TaskKind.build]) await TaskCtl.GetInstance().doTask(kind, ManageCtl.gameData);
    if (!this.node.valid) return;
    this.#tasks = tasks;
    this.#fit(); // items wake up only where they can be seen
    for (const shown of this.getShowTasArr()) {
      const item = copy(this.named('taskItemNode'));
      item.name = `task${shown.kind}`; // each has a button of its own, which is guarded by this name
      item.active = true;
      this.named('content').add(item);
      item.get(popup_taskItemNode)!.updateInfo(shown);
    }
    this.#fit();
  }

  getShowTasArr(): readonly ShownTask[] {
    return openTasks(this.#tasks);
  }

  get #items(): readonly Node[] {
    return this.named('content').children.filter(({ valid }) => valid);
  }

  /** The panel is as high as its tasks, and the policeman has something to say about them. */
  #fit(): void {
    const content = this.named('content');
    const shown = this.getShowTasArr();
    content.active = shown.length > 0;
    this.named('restNode').active = !content.active;
    content.get(Layout)!.arrange();
    this.write('lbSays', this.#comment(shown));
    this.closeUp(content.parent, content.height);
  }

  #comment(shown: readonly ShownTask[]): string {
    if (!this.#tasks) return '等下，我找找本子';
    if (shown.length === 0) return '任务都做完了，我也下班了';
    return shown.some(({ isDone }) => isDone) ? '奖励我先保管着，手有点痒了' : '我在这数着呢，一样都少不了';
  }

  /** The next task of the kind comes in where this one has gone. */
  ongetTaskDone(item: Node, kind: number): void {
    const next = this.getShowTasArr().find(task => task.kind === kind);
    const leaving = tween(item).to(SLIDE_SECONDS, { x: item.width });
    if (!next) {
      leaving.call(() => item.destroy()).start();
      return;
    }
    leaving
      .call(() => item.get(popup_taskItemNode)!.updateInfo(next))
      .set({ x: -item.width })
      .to(SLIDE_SECONDS, { x: 0 })
      .call(() => this.#fit())
      .start();
  }

  #refill(): void {
    const shown = this.getShowTasArr();
    for (const item of this.#items) {
      const task = item.get(popup_taskItemNode)!;
      const now = shown.find(({ id }) => id === task.getTaskId());
      if (now && !task._getDoneFlag) task.updateInfo(now);
    }
  }

  btnClick_close(click: Click): void {
    if (!this.accepts(click)) return;
    this.close();
    ManageCtl.myMsgCtl.emit('setMainPage', 'btnLevel');
  }
}
