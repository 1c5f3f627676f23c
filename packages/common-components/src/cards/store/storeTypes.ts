import type { TagRecord } from '../../display/Tag/Tag';

// What servers send of a store.

export interface HeadRecord {
  /** The title of a store without a company. */
  name?: string | null;
  company_info?: { company_name?: string | null } | null;
  assist_info?: AssistRecord | null;
  main_tag?: readonly TagRecord[] | null;
  assist_tag?: readonly TagRecord[] | null;
  assist_info_list?: readonly string[] | null;
}

export interface AssistRecord {
  company_id?: string | number | null;
  poi_id?: string | number | null;
  address?: string | null;
  distance?: string | null;
  driver_name?: string | null;
  bd_name?: string | null;
  person_name?: string | null;
  owner?: { owner_type?: number | null; label?: string | null } | null;
}

export interface VisitPlanRecord {
  plan_target?: readonly { tag?: string | null; target?: string | null }[] | null;
  complete_actions?:
    | readonly {
        action_desc?: string | null;
        /** 3: done. */
        action_status?: number | string | null;
        action_status_name?: string | null;
      }[]
    | null;
  editable?: boolean | number | null;
}

export interface ExtraRecord<Plan = VisitPlanRecord> {
  /** Whether the next plan holds the store; it can be changed only where this is a whole number. */
  is_add_next_plan?: number | string | null;
  /** Only a store that the user may follow has this field. Its value doesn't matter. */
  is_attention?: number | string | null;
  /** Only a store that may have a remark has this field, even if it is empty. */
  remark?: string | null;
  visit_plan_info?: Plan | null;
}
