/*
 * Compares the player's counts with the rows of the task table and marks those newly reached as
 * done. A caller reports one kind of event, and the progress object it passes in supplies the
 * counts and keeps the marks, so nothing about tasks is stored here. Counts must be raised before
 * the call, since they are read afresh rather than passed along.
 */
import { has, MyConstans } from '../SdkConfig.ts';
import { BmsCtl } from '../services/BmsCtl.ts';
import { MyMsgCtl } from '../services/MyMsgCtl.ts';
import { notices } from '../services/notices.ts';
import { sendEventShuShu } from '../services/statsCtl.ts';
import { myJsonCtl } from './myJsonCtl.ts';

/** Questions of tasks about the player. */
interface Worker {
  getMainPassLvCount(): number;
  getBuildDoneCount(): number;
  checkTaskIsDone(kind: number, id: number): boolean;
  setTaskDone(kind: number, id: number): void;
}

const { inGame, mainLv, build } = MyConstans.TaskKind;

/** Looks whether the player has reached what the tasks ask of him. The award he takes himself. */
export class TaskCtl {
  static #instance: TaskCtl | undefined;
  static GetInstance(): TaskCtl {
    TaskCtl.#instance ??= new TaskCtl();
    return TaskCtl.#instance;
  }

  /** Something of this kind has happened. */
  async doTask(kind: number, gameData: Worker): Promise<void> {
    if (kind === inGame && !has('sideBarTask')) return; // nobody could take its award
    const tasks = Object.entries((await myJsonCtl.getJson('task')) ?? {}).map(([id, row]) => ({
      id: Number(id),
      ...row,
    }));
    // The event itself fulfils an inGame task, so infinity meets whatever Target it has. An
    // unlisted kind counts as 0.
    const count =
      {
        [inGame]: Number.POSITIVE_INFINITY,
        [mainLv]: gameData.getMainPassLvCount(),
        [build]: gameData.getBuildDoneCount(),
      }[kind] ?? 0;
    // With 5 levels passed, Targets 3 and 5 qualify but 6 does not. No await follows, so
    // overlapping calls cannot interleave between this check and the marking.
    const reached = tasks.filter(
      ({ id, TaskType, Target }) => TaskType === kind && (Target ?? 0) <= count && !gameData.checkTaskIsDone(kind, id),
    );
    for (const { id } of reached) {
      gameData.setTaskDone(kind, id);
      if (kind === inGame) {
        notices.root?.showTipsUI('完成从侧边栏进入游戏任务');
        MyMsgCtl.GetInstance().emit('doneInGameTask');
      }
      sendEventShuShu('Task_State', { states: 'clean', taskid: id });
    }
    if (reached.length === 0) return;
    // Shown once per call, even when two tasks were reached together.
    if (kind === build) notices.root?.showTipsUI('完成升级家任务');
    if (kind === mainLv && !BmsCtl.GetInstance().getIsAuditing()) notices.root?.showTipsUI('完成主线通关任务');
  }
}
