import {boolean, string} from 'yup'

const whileOn = (message: string) =>
  string().when('JIRASwitch', {is: true, then: (rule) => rule.required(message)})

/** Without a project and a type no issue can be made, and the report would go nowhere. */
export const JIRAFormValidation = {
  JIRASwitch: boolean(),
  JIRAProject: whileOn('Project is required'),
  JIRAIssueType: whileOn('Issue type is required'),
}
