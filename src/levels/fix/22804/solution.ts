/*
 * Plays a winning run as one list of moves in strict order, ending with a short wait for the last
 * steps.
 */
import { drag, inTurn, type Solution, swipe, tap, wait } from '../../../common/level/moves.ts';

/**
 * The knife has to reach nv1_mao1 before nv1_mao2 is dragged, for that half starts inactive in the
 * scene. Some nodes come up more than once, as they take several moves.
 */
export default {
  win: inTurn(
    tap('nv1_mao1'),
    tap('nv3_shou1'),
    drag('daoNode', 'nv1_mao1'),
    tap('nv3_shou1'),
    swipe('nv3_shou1', 0, 50),
    swipe('nv3_tou1sMoveNode', -50, 0),
    swipe('nv3_body1sMoveNode', 0, -50),
    tap('nv2_zuoshou1ClickNode'),
    drag('nv1_mao2', 'nv3_tou1sMoveNode'),
    drag('nv1_mao2', 'nv2_tou1'),
    tap('nv2_zuoshou1ClickNode'),
    swipe('nv2_youshou1SmoveNode', 0, -50),
    swipe('nv3_body1sMoveNode', 0, -50),
    tap('nv2_clickEye', { at: [0, -40] }),
    drag('yingguangbangMoveNode', 'daoCheckNode'),
    drag('nan_1', 'nanMoveCheckNode', { grip: [0, 250] }),
    drag('nv4_1moveNode', 'nan_1', { grip: [0, 90], at: [0, 90] }),
    tap('nv4_shousMoveNode'),
    wait(0.5),
  ),
} satisfies Solution;
