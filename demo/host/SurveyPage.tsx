import { host } from './installHost';
import { closeSurvey, usePhone } from './usePhone';

/** The host's own page of a survey, over everything that the module shows. */
export function SurveyPage() {
  const survey = usePhone((phone) => phone.survey);
  if (survey === undefined) return null;

  const answer = () => {
    host.answerSurvey(survey);
    closeSurvey();
  };
  return (
    <section className="over-glass survey-page" aria-labelledby="survey-title">
      <h2 id="survey-title">Survey {survey}</h2>
      <p>The host asks its own questions here.</p>
      <footer>
        <button type="button" onClick={closeSurvey}>
          Back
        </button>
        <button type="button" onClick={answer}>
          Answer
        </button>
      </footer>
    </section>
  );
}
