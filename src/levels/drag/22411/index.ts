import { freeDrag } from '../../../common/drag/FreeDragLevel.ts';

/** 程诺 hangs already: whoever lives here is his somebody. */
export default freeDrag({ initShowNodeList: ['3'], touchMoveOffset: 110, AllTime: 180, deductTime: 10 });
