export interface SetupPickerOption {
  id: string
  label: string
  detail?: string
  selected: boolean
  /** Choosing it makes something new, so it shows an add mark and is never pressed. */
  create?: boolean
  deletable?: boolean
}

/** A weight that is switched on and off. */
export interface SetupPickerValue {
  id: string
  label: string
  selected: boolean
}

export interface SetupPickerSection {
  /** "presets" is drawn as a radio group, and "plates" holds the unit control. */
  id: string
  heading: string
  showHeading?: boolean
  options: readonly SetupPickerOption[]
  /** The selected option offers a change button. */
  canEdit: boolean
  canAdd: boolean
  /** Names the add button, and is its text unless `addButtonLabel` is given. */
  addLabel?: string
  addButtonLabel?: string
  editLabel?: string
  addInsideEditor?: boolean
  editorHeading?: string
  /** Even an empty list shows the value editor. */
  editorValues?: readonly SetupPickerValue[]
}

export interface SetupOptionChoice {
  sectionId: string
  optionId: string
}

export interface SetupValueChoice {
  sectionId: string
  valueId: string
}
